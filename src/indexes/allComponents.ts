export * from './atomIndex';
export * from './moleculeIndex';
export * from './viewIndex';
