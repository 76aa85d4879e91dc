export * from './all';
export * as Components from './all';
export * as AtomComponents from './atomIndex';
export * as MoleculeComponents from './moleculeIndex';
export * as ViewComponents from './viewIndex';
