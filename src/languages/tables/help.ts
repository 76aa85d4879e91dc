/*
 * Supplies the wording for the help search, the SIM replacement prompt, the background location
 * notice and the recommendation survey. The search texts are separate keys for the found, not
 * found, tag and counter cases, so the caller picks one by outcome and fills in keyword or count.
 * The location notice tells users that data is collected even when the app is closed, so it has to
 * be updated along with any change to that behaviour.
 */
import type { TextTable } from '../entry';

/**
 * The keyword slot moves between languages: for "quota", relatedTopic gives "Pertanyaan terkait
 * quota" but "quota related questions", so adding the word at a fixed end would break one of them.
 * rating_answer_text lands in the middle of a sentence and must be a phrase in the same language,
 * for example "recommend" for "What makes you recommend Kelvo?". The faq.text.recommendation
 * string keeps its final space so that a suggested term can follow it.
 */
export const helpTexts = {
  'faq.resultNotFound': { id: 'Hasil pencarian {keyword} tidak ditemukan', en: 'Search result {keyword} not found' },
  'faq.resultFound': { id: 'Hasil pencarian {keyword}', en: 'Search result {keyword}' },
  'faq.taggingFound': { id: 'Tag: {keyword}', en: 'Tag: {keyword}' },
  'faq.resultCounter': { id: 'Menampilkan {count} hasil pencarian', en: 'Showing {count} search result' },
  'faq.frequentlyQuestion': { id: 'Yang Sering Ditanyakan Anak Kelvo', en: 'Most Frequently Asked by Kelvo Users' },
  'faq.text.placeholderSearch': { id: 'Ketik kata kunci (cth: kuota)', en: 'Type keyword (e.g. quota)' },
  'faq.text.recommendation': { id: 'Mungkin yang kamu maksud ', en: 'Maybe you mean ' },
  'faq.text.relatedTopic': { id: 'Pertanyaan terkait {keyword}', en: '{keyword} related questions' },
  'faq.changeSIM.desc': {
    id: 'Kartu Kelvo kamu hilang atau rusak? Ganti SIM mu disini! ',
    en: 'Is your Kelvo SIM Card broken or lost? Change your SIM here!',
  },

  'networkMonitor.bgLocationAccess': { id: 'Akses Lokasi Background', en: 'Background Location Access' },
  'networkMonitor.bgLocationDesc': {
    id: 'Kelvo mengumpulkan data lokasi untuk memonitoring kualitas jaringan dari gadget kamu agar bisa mendeteksi masalah jaringan berdasarkan posisi. fitur ini akan berjalan meskipun aplikasi dalam keadaan tertutup atau tidak digunakan.\n\nKita gak bakal mengambil informasi yang bersifat pribadi kok. Kamu juga bisa menonaktifkan fitur ini kapa saja kamu mau :)',
    en: 'Kelvo collects location data to enable monitoring your network quality from your gadget to find any network problems based on your current location even when the app is closed or not in use.\n\nWe will not take any of your personal information. You can also disable this feature whenever you want :)',
  },

  'netPromotorScore.slideTitle': {
    id: 'Seberapa mungkin kamu merekomendasikan teman/keluarga menggunakan Kelvo?',
    en: 'How likely are you to recommend friends/family to use Kelvo?',
  },
  'netPromotorScore.multiple.title': {
    id: 'Hal yang membuat kamu {rating_answer_text} Kelvo?',
    en: 'What makes you {rating_answer_text} Kelvo?',
  },
} satisfies TextTable;
