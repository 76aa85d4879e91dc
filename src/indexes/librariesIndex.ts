export * from '@/libraries';
export * as TutorialCoachmark from '@/components/organisms/coachmark';
