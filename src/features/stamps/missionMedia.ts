import tenStamps from '@/assets/mission/lottie-kstamp-10.json';
import twentyStamps from '@/assets/mission/lottie-kstamp-20.json';

export const lottieAnimations = { 'lottie-kstamp-10': tenStamps, 'lottie-kstamp-20': twentyStamps };

export const missionSounds: { sfxkstamp: number } = { sfxkstamp: require('../../assets/mission/sfxkstamp.wav') };
