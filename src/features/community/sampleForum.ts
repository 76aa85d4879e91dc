import type { ServerBanner, ServerSpaceInfo, ServerThread } from './records';

type Words = [id: string, en: string];
type Sample = { id: number; by: number; category: Words; name: Words; text: Words; picture?: string } & Record<
  'views' | 'comments' | 'daysAgo',
  number
>;

/** Where the sample's pages and pictures lie. */
export type ForumSite = { forum: string; picture: (name: string) => string };

const DAY = 24 * 60 * 60 * 1000;
const TIPS: Words = ['Tips & Trik', 'Tips & Tricks'];
const CHAT: Words = ['Nongkrong', 'Hangout'];
const QUESTIONS: Words = ['Tanya Jawab', 'Q&A'];

const sampleMembers = ['Nadia Putri', 'Rio Firmansyah', 'Tasya Amelia', 'Gilang Ramadhan', 'Kevin Halim'];

const threads: Record<'highlight' | 'popular', Sample[]> = {
  highlight: [
    {
      id: 101,
      by: 0,
      category: TIPS,
      picture: 'saving',
      views: 1840,
      comments: 64,
      daysAgo: 1,
      name: ['5 cara biar kuota awet sebulan', '5 ways to make your data last'],
      text: [
        'Mulai dari yang gampang: matikan putar otomatis, dan unduh lagu saat ada Wi-Fi.',
        'Start with the easy ones: turn off autoplay, and download songs on Wi-Fi.',
      ],
    },
    {
      id: 102,
      by: 1,
      category: CHAT,
      picture: 'meetup',
      views: 920,
      comments: 41,
      daysAgo: 2,
      name: ['Kopdar anak Kelvo di Bandung', 'Kelvo meetup in Bandung'],
      text: ['Sabtu sore kita ngopi bareng di Dago. Siapa ikut?', "Coffee in Dago on Saturday afternoon. Who's in?"],
    },
    {
      id: 103,
      by: 2,
      category: CHAT,
      picture: 'playlist',
      views: 655,
      comments: 87,
      daysAgo: 3,
      name: ['Lagu andalan buat teman macet', 'Your best songs for a traffic jam'],
      text: [
        'Tulis tiga lagu andalanmu, nanti kita jadikan satu playlist.',
        "Name your top three, and we'll make one playlist of them.",
      ],
    },
    {
      id: 104,
      by: 3,
      category: CHAT,
      views: 3120,
      comments: 212,
      daysAgo: 6,
      name: ['Baru gabung? Kenalan dulu, yuk', 'New here? Come and say hi'],
      text: ['Ceritain nama, kota, dan hobimu di sini.', 'Tell us your name, your city and your hobby.'],
    },
  ],
  popular: [
    {
      id: 201,
      by: 2,
      category: QUESTIONS,
      views: 1275,
      comments: 58,
      daysAgo: 1,
      name: ['Paket apa yang pas buat kuliah online?', 'Which package is best for online classes?'],
      text: [
        'Kelasku empat jam sehari, semuanya pakai video. Kalian pakai paket apa?',
        'I have four hours of video classes a day. What do you all use?',
      ],
    },
    {
      id: 202,
      by: 1,
      category: TIPS,
      views: 864,
      comments: 23,
      daysAgo: 2,
      name: ['Pengalaman pakai topping Roaming di Jepang', 'A week in Japan with the Roaming topping'],
      text: [
        'Begitu mendarat langsung online. Jangan lupa nyalakan roaming data.',
        'I was online as soon as we landed. Remember to switch on data roaming.',
      ],
    },
    {
      id: 203,
      by: 0,
      category: CHAT,
      views: 532,
      comments: 36,
      daysAgo: 4,
      name: ['kStamp kalian ditukar jadi apa?', 'What did you trade your kStamp for?'],
      text: ['Tumbler-ku baru sampai. Pamer punya kalian, dong!', 'My tumbler has just arrived. Show me yours!'],
    },
  ],
};

export function sampleThreads(list: keyof typeof threads, { forum, picture }: ForumSite, language: string) {
  const say = (words: Words) => words[language === 'en' ? 1 : 0];
  const ago = (days: number) => new Date(Date.now() - days * DAY).toISOString().replace(/\.\d+Z$/, '+00:00');

  return threads[list].map(({ id, by, ...sample }) => {
    const url = `${forum}/discussion/${id}`;
    const cover = sample.picture ? `<img src="${picture(`space-${sample.picture}`)}" alt="">` : '';
    const thread = {
      discussionID: id,
      type: 'discussion',
      name: say(sample.name),
      body: `${cover}<p>${say(sample.text)}</p>`,
      dateInserted: ago(sample.daysAgo + 7),
      dateUpdated: null,
      dateLastComment: ago(sample.daysAgo),
      insertUserID: by + 1,
      insertUser: { userID: by + 1, name: sampleMembers[by], photoUrl: picture(`space-member-${by + 1}`) },
      pinned: true,
      pinLocation: 'recent',
      closed: false,
      countComments: sample.comments,
      countViews: sample.views,
      url,
      canonicalUrl: url,
      format: 'Rich',
      category: { name: say(sample.category) },
      app_code: 'S01',
      mission_status: 0,
    } satisfies ServerThread;
    return { ...thread, excerpt: say(sample.text) };
  });
}

export const sampleBanners = ({ forum, picture }: ForumSite): ServerBanner[] => [
  {
    prefix: 'banner',
    bg_color: '#00bcf1',
    font_color: '#ffffff',
    image: picture('space-explore'),
    title_id: 'Jelajahi semua obrolan seru',
    title_en: 'Explore all the conversations',
    url: `${forum}/discussions`,
  },
  {
    prefix: 'idea-banner',
    bg_color: '#28903b',
    font_color: '#ffffff',
    image: picture('space-ideas'),
    title_id: 'Punya ide buat Kelvo? Tulis aja!',
    title_en: 'Share your ideas for Kelvo',
    url: `${forum}/categories/ideas`,
  },
];

export const sampleBadgesInfo = ({ forum, picture }: ForumSite): ServerSpaceInfo => ({
  title_id: 'Apa itu badge?',
  title_en: 'What are badges?',
  desc_id: 'Badge adalah tanda kamu aktif di KelvoSpace.|Tulis thread, balas teman, dan kumpulin semuanya.',
  desc_en: 'Badges show what you have done in KelvoSpace.|Start threads, answer others and collect them all.',
  image: picture('space-badges'),
  url: `${forum}/discussion/104`,
});

export const sampleKstampInfo = ({ forum, picture }: ForumSite): ServerSpaceInfo => ({
  title_id: 'Apa itu kStamp?',
  title_en: 'What is kStamp?',
  desc_id: 'Baca thread tiap hari buat dapat kStamp.|Tukar kStamp kamu dengan merchandise Kelvo.',
  desc_en: 'Read threads every day to earn kStamp.|Trade your kStamp for Kelvo merchandise.',
  image: picture('space-stamps'),
  url: `${forum}/discussion/203`,
});

export const sampleLeaders = (counts: number[]) =>
  counts.map((count, index) => ({
    id: index + 1,
    name: sampleMembers[index],
    title: '',
    count,
    position: counts.indexOf(count) + 1,
    url: `/profile/${index + 1}`,
  }));
