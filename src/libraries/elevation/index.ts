export const elevation = (level: number): { elevation: number; boxShadow?: string } => ({ elevation: level });
