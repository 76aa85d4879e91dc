/*
 * Shows the text scale and the HTML renderer, from tidy markup to markup with unknown blocks and
 * broken pictures. The one piece of state holds the last link pressed in the article, printed
 * below it.
 */
import { useState } from 'react';
import { Html } from '@/components/controls/Html';
import { Text } from '@/components/controls/Text';
import type { TextFlags } from '@/components/controls/typography';
import { Specimen } from '../Specimen';

/**
 * Each entry is spread onto a Text as props; the empty one shows the style used when no flag is
 * set. The list is fixed, so its index can serve as the key.
 */
const scale: TextFlags[] = [
  { h1: true },
  { h2: true },
  { h3: true },
  { input: true, md: true },
  { lg: true },
  { p: true },
  {},
  { bold: true, underline: true },
  { caption: true, lg: true },
  { caption: true, md: true },
  { caption: true, sm: true },
];

const article = `
  <h3>Cara pakai voucher</h3>
  <p>Buka <a href="https://kelvo.example/voucher">halaman voucher</a>, lalu <em>masukin</em> <strong>kodenya</strong>.</p>
  <ol><li>Pilih paket yang kamu mau</li><li>Bayar sebelum waktunya habis, biar kodenya nggak hangus</li></ol>
  <ul><li>Berlaku 30 hari</li><li>Satu kali pakai</li></ul>`;

/**
 * Relative picture addresses need a base from the renderer or the platform to load. One missing
 * picture has alternative text and a size and the other has neither, which shows both fallbacks.
 */
const untidy = `
  <header>Syarat promo</header><dl><dt>Masa berlaku</dt><dd>30 hari</dd></dl>
  <footer>Lihat <a href="javascript:open()">tautan tanpa alamat</a></footer>
  <img src="/media/gone.png" alt="Peta lokasi gerai" width="300" height="200"><img src="/media/gone.png">
  <img src="/media/avatar-1.png" alt="Foto profil" width="64" height="64">`;

export function Texts() {
  const [link, setLink] = useState('');
  // The voucher name contains tags and an ampersand. If inserted values are kept apart from the
  // text's own markup, those characters appear as written instead of turning italic.
  return (
    <>
      <Specimen title="The scale">
        {scale.map((flags, index) => (
          <Text key={index} {...flags} text="guestMode.youAreGuest" />
        ))}
      </Specimen>
      <Specimen title="A text with markup and a value that looks like markup">
        <Text html params={{ voucherName: '<i>Kopi & Roti</i>' }} text="loyalty.modal.redeemNonTelco.desc" />
      </Specimen>
      <Specimen title="Markup from a server">
        <Html html={article} onLinkPress={setLink} />
        <Html dashedLists html="<ul><li>Dengan tanda hubung</li></ul>" />
        <Text translate={false} caption md testID="link">
          {link}
        </Text>
      </Specimen>
      <Specimen title="Unknown blocks, a refused link, pictures that fail and one that loads">
        <Html html={untidy} />
      </Specimen>
    </>
  );
}
