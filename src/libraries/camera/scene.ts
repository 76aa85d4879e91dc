/**
 * Draws the camera's made-up view from rounded boxes, painted from back to front, so that later
 * ones cover earlier ones. `drawScene` starts with a background over the whole area, which wipes
 * out the scene before it, and then adds a card, or a person and a smaller card.
 */
export const SCENE = { width: 780, height: 1600 };

type Pen = CanvasRenderingContext2D;

function box(pen: Pen, color: string, ...[x, y, width, height, radius]: number[]) {
  pen.fillStyle = color;
  pen.beginPath();
  pen.roundRect(x, y, width, height, radius);
  pen.fill();
}

function person(pen: Pen, x: number, y: number, size: number) {
  box(pen, '#f48120', x - size * 0.9, y + size * 0.7, size * 1.8, size, size * 0.45);
  box(pen, '#2b2118', x - size * 0.56, y - size * 0.72, size * 1.12, size, size * 0.5);
  box(pen, '#d9a078', x - size * 0.48, y - size * 0.5, size * 0.96, size * 1.15, size * 0.48);
}

/**
 * Its measures are for a card 600 wide. A width of 460 shrinks them to about 0.77 and starts at x
 * = 160, which centres the card; `restore` ends both for later drawing.
 */
function card(pen: Pen, top: number, width: number) {
  pen.save();
  pen.translate((SCENE.width - width) / 2, top);
  pen.scale(width / 600, width / 600);
  box(pen, '#bfe3f5', 0, 0, 600, 380, 24);
  box(pen, '#4d7f99', 170, 26, 260, 18, 9);
  [340, 250, 300, 210, 280].forEach((length, row) => box(pen, '#7fb0c9', 36, 130 + row * 44, length, 16, 8));
  box(pen, '#fff', 420, 120, 144, 190, 8);
  person(pen, 492, 195, 66);
  pen.restore();
}

/** What a browser without a camera sees: a card on a table, or somebody who holds one up. */
export function drawScene(pen: Pen, facing: 'back' | 'front') {
  box(pen, facing === 'front' ? '#aab7c4' : '#8a6f56', 0, 0, SCENE.width, SCENE.height, 0);
  if (facing === 'back') return card(pen, 610, 600);
  person(pen, SCENE.width / 2, 400, 300);
  box(pen, '#f48120', 120, 760, 540, 840, 0);
  card(pen, 890, 460);
}
