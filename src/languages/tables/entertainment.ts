/*
 * Supplies the wording for videos, mixtapes, articles, comics and the coin reward popup, as id and
 * en pairs looked up by full key. Keys mix camel case, snake case and capitals, and lookups are
 * case-sensitive, so a key must be copied exactly as written here.
 */
import type { TextTable } from '../entry';

/**
 * Slot names vary between entries that show similar values, so check the string before passing a
 * value. A length of 12 goes in as minutes for kelvoskop.text.duration, giving "12 minutes", but
 * as duration for video.duration.minutes, giving "12 Min". Likewise the counters use view, like
 * and total. The comic.mode.read label ends in a space so that a mode name can follow it directly,
 * as in "Read : Vertical"; trimming it would join the two.
 */
export const entertainmentTexts = {
  'kelvoskop.text.duration': { id: '{minutes} menit', en: '{minutes} minutes' },

  'video.empty': { id: 'Belum ada video', en: 'video unavailable' },
  'video.duration.minutes': { id: '{duration} Menit', en: '{duration} Min' },

  'MIXTape.text.kTainmentTitle': { id: 'Dengerin Mixtape {title}', en: 'Enjoy {title} Mixtape' },

  'article.text.total_read': { id: '{minutes} menit dibaca', en: '{minutes} menit dibaca' },
  'article.text.total_view': { id: '{view} views', en: '{view} views' },

  'comic.navbar': { id: 'Komik', en: 'Comic' },
  'comic.continueRead': { id: 'Lanjut Baca', en: 'Keep Reading' },
  'comic.list': { id: 'Episode', en: 'Episode' },
  'comic.tag_new': { id: 'Baru', en: 'New' },
  'comic.new_release': { id: 'Rilis Terbaru', en: 'New Release' },
  'comic.layout': { id: 'Tata Letak', en: 'Layout' },
  'comic.text.total_likes': { id: '{like} Likes', en: '{like} Likes' },
  'comic.button.seeOther': { id: 'Lihat Komik Lainnya', en: 'Lihat Komik Lainnya' },
  'comic.mode.title': { id: 'Mode Membaca', en: 'Reading Mode' },
  'comic.mode.read': { id: 'Baca : ', en: 'Read : ' },
  'comic.mode.horizontal': { id: 'Horizontal', en: 'Horizontal' },
  'comic.mode.vertical': { id: 'Vertical', en: 'Vertical' },
  'comic.sort.title': { id: 'Urutkan', en: 'Sort' },
  'comic.sort.populer': { id: 'Terpopuler', en: 'Popular' },
  'comic.sort.new': { id: 'Terbaru', en: 'New' },
  'comic.sort.button': { id: 'Terapkan', en: 'Apply' },
  'comic.genre.title': { id: 'Genre', en: 'Genre' },
  'comic.genre.all_genre': { id: 'Semua Genre', en: 'All Genre' },

  'comic_preview.navbar': { id: 'Kelvo Komik', en: 'Kelvo Comic' },
  'comic_preview.button.continue_read': { id: 'Lanjut Baca Eps {eps}', en: 'Lanjut Baca Eps {eps}' },
  'comic_preview.text.episode': { id: 'Episode ({eps})', en: 'Episode ({eps})' },
  'comic_preview.text.rated': { id: '{total} Rated', en: '{total} Rated' },

  'modalPabbl.errorTitle': { id: 'Oups, terjadi kesalahan nih!', en: 'Oups, there was an error!' },
  'modalPabbl.errorDesc': {
    id: 'Video/Misi gagal ditampilkan, coba lagi nanti ya!',
    en: 'Video/Mission failed to display, try again later!',
  },
  'modalPabbl.coinTitle': {
    id: 'Yeay, kamu berkesempatan mendapatkan {coin} kCoin!',
    en: 'Yeay, you have opportunity to get {coin} kCoins!',
  },
} satisfies TextTable;
