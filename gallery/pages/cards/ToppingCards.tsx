/*
 * Shows the topping cards on one page and the credit and goods cards on another. Each page starts
 * with some entries already picked, so that selected and unselected cards stand side by side.
 * Cards report an id, a name, a value or a whole record, and small adapters turn that into the
 * entry to toggle. Cards given no data show their loading state.
 */
import { CardNonTelco } from '@/features/catalogue/goods/CardNonTelco';
import { CardAddOn } from '@/features/catalogue/views/CardAddOn';
import { CardCredit } from '@/features/catalogue/views/CardCredit';
import { CardCreditRoduz } from '@/features/catalogue/views/CardCreditRoduz';
import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import { CardAddonRoduz } from '@/features/join/views/CardAddonRoduz';
import { CardToppingRecommendations } from '@/features/renew/views/CardToppingRecommendations';
import { CardToppingAddOn } from '@/spare/catalogue/CardToppingAddOn';
import { AddOnGroupList } from '@/spare/renew/AddOnGroupList';
import { useLanguage } from '@/store/hooks';
import { credit, media, member, sampleGoods, suggestions, toppings } from './samples';
import { Picks, Shelf, usePicks } from './Shelf';

export function ToppingCards() {
  const language = useLanguage();
  // 22 is the id of the calls topping, which therefore starts selected both in the list and in the
  // row for a new card.
  const { picks, has, toggle } = usePicks(22);
  const { music, calls, roaming } = toppings;
  // Category and recommendation cards hand over a record, so the name is taken out before it is
  // toggled.
  const toggleName = ({ name }: { name: string }) => toggle(name);
  // The name is both the pick and part of the picture's address: 'social' loads topping-social.
  // Renaming a category therefore needs a picture to match.
  const group = (name: string, title: string) => ({
    name,
    title,
    imageUri: media(`topping-${name}`),
    onPress: toggleName,
  });

  // The titles in the row are lowercased for the picture, so 'Video' looks for topping-video while
  // the pick stays 'Video'. Cards that get toggle itself as onPress must pass the id, since has
  // compares against data.id.
  return (
    <>
      <Picks picks={picks} />
      <Shelf title="Categories: plain, being edited, loading" layout="grid">
        <CardToppingGroup {...group('social', 'Social')} />
        <CardToppingGroup {...group('films', 'Film')} isEdit type="add" />
        <CardToppingGroup {...group('chat', 'Chat')} isEdit type="remove" />
        <CardToppingGroup />
      </Shelf>
      <Shelf title="Categories in a row" layout="bare">
        <AddOnGroupList
          data={['Video', 'Music', 'Games', 'Study', 'Night'].map(title => ({
            name: title,
            title,
            image: media(`topping-${title.toLowerCase()}`),
          }))}
          onPress={toggleName}
        />
      </Shelf>
      <Shelf title="Recommended" layout="grid">
        {suggestions.map(data => (
          <CardToppingRecommendations key={data.id} data={data} activeLanguage={language} onSelect={toggleName} />
        ))}
      </Shelf>
      <Shelf title="Toppings: to gather, one only, a local offer that is off, loading">
        {[music, calls].map(data => (
          <CardAddOn key={data.id} data={data} activeLanguage={language} isSelected={has(data.id)} onPress={toggle} />
        ))}
        <CardAddOn isSingle data={roaming} activeLanguage={language} isSelected={has(roaming.id)} onPress={toggle} />
        <CardAddOn isLBO isDisabled data={music} activeLanguage={language} onPress={toggle} />
        <CardAddOn />
      </Shelf>
      <Shelf title="A row that keeps its own choice" layout="bare">
        <CardToppingAddOn data={{ icon: 'kv-data', value: '2 GB', date: '31 Jan', price: 5_000 }} />
      </Shelf>
      <Shelf title="Toppings for a new card" layout="scrolling">
        <CardAddonRoduz item={calls} lang={language} isSelected={has(calls.id)} onPress={toggle} />
        <CardAddonRoduz item={roaming} lang={language} isDisable onPress={toggle} />
        <CardAddonRoduz item={music} lang={language} isSelected={has(music.id)} onPress={toggle} />
        <CardAddonRoduz />
      </Shelf>
    </>
  );
}

export function CreditAndGoodsCards() {
  const language = useLanguage();
  // Starts with the credit of 25_000 chosen and item 32, the tumbler, in the cart.
  const { picks, has, toggle } = usePicks(25_000, 'cart 32');
  const goods = sampleGoods(language);
  // Credit is picked by its value as a number, which is why has(25_000) finds it. The cards for a
  // new card use the same entry, so a choice in one shelf shows in the other.
  const pick = ({ value }: { value: number }) => toggle(value);
  // Turns the picks into a lookup for the cards that take a map in place of a flag. The start
  // gives { '25000': true, 'cart 32': true }: keys become strings, yet reading with the number
  // 25000 still works. Cart entries come along too.
  const chosen = Object.fromEntries(picks.map(name => [name, true]));

  // Tapping a product toggles its bare id and adding it to the cart toggles "cart" with the id, so
  // opening item 32 does not change its selection. The place 3 is the fourth product, the tote
  // bag.
  return (
    <>
      <Picks picks={picks} />
      <Shelf title="Goods" layout="grid">
        {goods.map((data, place) => (
          <CardNonTelco
            key={data.id}
            data={data}
            language={language}
            loyalty={member}
            loyaltyTieringStatus
            isSelected={has(`cart ${data.id}`)}
            isCardOnKtainment={place === 3}
            onPressCardNonTelco={({ id }) => toggle(id)}
            onPressAddToCart={({ id }) => toggle(`cart ${id}`)}
          />
        ))}
      </Shelf>
      <Shelf title="At the head of the sheet" layout="bare">
        <CardNonTelco isDetail isShowShare data={goods[0]} onPressShare={() => toggle('share')} />
      </Shelf>
      <Shelf title="Credit: plain, chosen, off, loading">
        <CardCredit isBlack data={credit(10_000)} isSelected={has(10_000)} onPress={pick} />
        <CardCredit data={credit(25_000)} isSelected={has(25_000)} onPress={pick} />
        <CardCredit isDisable data={credit(100_000)} onPress={pick} onPressDisable={() => toggle('too much')} />
        <CardCredit data={{}} />
      </Shelf>
      <Shelf title="Credit for a new card" layout="grid">
        <CardCreditRoduz data={credit(25_000)} selectedValue={chosen} onPress={pick} />
        <CardCreditRoduz />
        <CardCreditRoduz displayList data={credit(50_000)} selectedValue={chosen} onPress={pick} />
      </Shelf>
    </>
  );
}
