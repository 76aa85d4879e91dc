type Row = [code: string, id: string, en: string, amount?: number];

const sampleId = (name: string) =>
  Array.from(name, letter => letter.charCodeAt(0).toString(16))
    .join('')
    .padStart(24, '0');

const categoryOf = (category: string, id: string, en: string, max_daily: number, missions: Row[]) => ({
  category_id: sampleId(category),
  category,
  category_description_id: id,
  category_description_en: en,
  max_daily,
  mission_status: 1,
  mission_config: missions.map(([app_code, mission_name_id, mission_name_en, amount = 10]) => ({
    mission_id: sampleId(app_code),
    mission_name_id,
    mission_name_en,
    app_code,
    amount: String(amount),
  })),
});

const answer = <Data>(data: Data) => ({ status: 1, code: '001', message: 'success', data });

export const kstampProfileGuestResponse = answer({ total_kstamp: 0, today_kstamp: 0, valid_until: '2023-06-30' });

export const kstampConfigurationGuestResponse = answer({
  kcoin: 0,
  daily_max_kstamp: 1000,
  config: [
    categoryOf('discover', 'Baca Discover', 'Read Discover', 450, [
      ['C01', 'Beri Rating Komik', 'Give Rating to Comic', 20],
      ['A01', 'Baca Artikel', 'Read an Article'],
      ['C02', 'Baca Komik Episode', 'Read an Comic Episode'],
      ['C03', 'Like Komik Episode', 'Like an Comic Episode'],
    ]),
    categoryOf('games', 'Main Mini Games', 'Play Mini Games', 300, [
      ['G02', 'Selesaikan Level Games', 'Finish a Game Level', 20],
      ['G01', 'Mainkan Game', 'Play a Game'],
    ]),
    categoryOf('mixtape', 'Dengerin Audio Play', 'Listen an Audio', 200, [
      ['M01', 'Dengerin Side A Mixtape', 'Listen to Side A Mixtape'],
      ['M02', 'Dengerin Side B Mixtape', 'Listen to Side B Mixtape'],
      ['M03', 'Dengerin Podcast Paling Top', 'Listen to Most Top Podcast'],
      ['M04', 'Dengerin Podcast Selection', 'Listen to Podcast Selection'],
    ]),
    categoryOf('space', 'Kongkow Di Space', 'Hangout in Space', 50, [
      ['S02', 'Baca Thread yang Trending', 'Read Trending Tread'],
      ['S01', 'Baca Thread Populer', 'Read Popular Thread'],
    ]),
  ],
});
