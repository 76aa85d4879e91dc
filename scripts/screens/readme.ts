import fs from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';
import { root } from '../lib/commands';
import type { Shot } from './studio';

const folder = path.join(root, 'docs', 'pictures');

export const readmePlaces = ['usagePlan/plan', 'renewShop/chosen', 'result/renewed', 'hub/member', 'rewards/catalogue'];

export const writeReadmePictures = (shots: Shot[]) =>
  Promise.all(
    shots.map(async ({ name, picture }) => {
      const file = path.join(folder, `${name.replace('/', '-')}.webp`);
      fs.mkdirSync(folder, { recursive: true });
      await sharp(picture).webp({ quality: 80, smartSubsample: true }).toFile(file);
      return file;
    }),
  );
