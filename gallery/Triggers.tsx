/*
 * Turns a record of named actions into a titled row of small buttons, where a key serves as the
 * button's name, label and React key, and its value as the press handler.
 */
import { Button } from '@/components/controls/Button';
import { sheet } from '@/components/theme';
import { Specimen } from './Specimen';

/** A button for each thing that can be called up. */
export function Triggers({ title, actions }: { title: string; actions: Record<string, () => unknown> }) {
  // Object.entries follows the order in which the names were added, except that integer-like names
  // come first.
  return (
    <Specimen row title={title}>
      {Object.entries(actions).map(([name, action]) => (
        <Button
          key={name}
          small
          transparent
          translate={false}
          name={name}
          title={name}
          onPress={action}
          style={styles.button}
        />
      ))}
    </Specimen>
  );
}

const styles = sheet({ button: { paddingHorizontal: 12 } });
