/*
 * Turns a list of shots into one HTML document that plays them as a film, with no video file
 * behind it. The server writes every shot as a hidden section with its pictures and subtitle; the
 * inline script then shows one section at a time according to a clock, while CSS animations move
 * the pictures. The "playing" class on the body is the shared switch: the styles pause the
 * animations and show the button without it, and the script's loop stops when it is gone.
 */
import { file, html } from '../../kit';
import { mediaPhoto } from '../media';
import type { Shot } from './shots';

/**
 * The one source for the length of a shot. It sets the duration of the across, back and rise
 * animations, the slider's maximum and the data-shot attribute the script reads, so picture and
 * clock stay in step. Four shots make a slider of 36 seconds.
 */
const SECONDS_A_SHOT = 9;

interface Film {
  title: string;
  /**
   * In playing order: the script finds the current shot by dividing the time by the shot length.
   */
  shots: Shot[];
  language: 'id' | 'en';
  /**
   * Put before the picture addresses through mediaPhoto, which gets this in place of a whole call.
   */
  origin: string;
}

/** A film of cut-outs that a browser plays by itself: sets and players from the media folder, and a tune of its own. */
export function filmPage({ title, shots, language, origin }: Film) {
  // Film pictures share the "film-" prefix, and backdrops add "set-" after it, so a set named
  // "beach" is looked up as "film-set-beach".
  const at = (name: string) => mediaPhoto({ origin }, `film-${name}`);
  // The index ends up in data-scene, but the script goes by the sections' order in the document.
  // It caps the index at the last scene, because with four shots the slider's end, 36 / 9, would
  // otherwise point at a fifth.
  const scenes = shots.map(({ set, cast, line }, index) => {
    // x is the picture's centre, since the styles shift it left by half its width. They do so with
    // "translate", not "transform", so the keyframes that set transform don't undo it. The floor
    // lies at 5%, so an up of 20 gives a bottom of 25%. "across" and "back" have no starting frame
    // and set out from the inline left given here. Without a motion the class is "still", which
    // has no rule.
    const players = cast.map(
      ([thing, x, size, motion, up = 0]) =>
        html`<img
          src="${at(thing)}"
          alt=""
          class="${motion ?? 'still'}"
          style="left: ${x}%; height: ${size}%; bottom: ${up + 5}%"
        />`,
    );
    // Starts hidden until the script's show() picks a scene. Taking "hidden" away also starts the
    // scene's animations from the beginning, as an undisplayed element runs none. A display rule
    // for section in the styles would override the attribute and show all scenes at once.
    return html`<section data-scene="${index}" style="background-image: url(${at(`set-${set}`)})" hidden>
      ${players}
      <p>${line[language === 'en' ? 1 : 0]}</p>
    </section>`;
  });

  // On the server this name is the finished markup; inside the script, document is the browser's.
  // A click clears "last", so paused time isn't added to the clock, and creates the AudioContext
  // there because browsers hold back sound until the user acts. A note is due every 0.55 seconds:
  // at 0.56 the quotient 1.02 passes note 1, which plays and moves note to 2. Tune numbers are
  // semitones from 262 Hz, so 12 doubles it to 524. Dragging to 5 seconds sets note to 9. At the
  // end, clock and notes return to 0 and the first shot shows again.
  const document = html`<!doctype html>
    <html lang="${language}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        body {
          display: flex;
          flex-direction: column;
          align-items: center;
          justify-content: center;
          min-height: 100vh;
          margin: 0;
          font:
            600 clamp(14px, 3.6vw, 24px)/1.4 system-ui,
            sans-serif;
          color: #fff;
          background: #0c1219;
        }
        h1 {
          margin: 0 0 0.8em;
          font-size: 1.15em;
        }
        main {
          position: relative;
          width: min(100vw, 150vh);
          aspect-ratio: 16 / 9;
          overflow: hidden;
        }
        section {
          position: absolute;
          inset: 0;
          overflow: hidden;
          background-size: cover;
        }
        section img {
          position: absolute;
          translate: -50%;
          filter: drop-shadow(0 0.3em 0.3em #0004);
        }
        section p {
          position: absolute;
          inset: auto 0 0;
          margin: 0;
          padding: 1.6em 1em 0.6em;
          text-align: center;
          background: linear-gradient(transparent, #000a);
        }
        button {
          position: absolute;
          inset: 0;
          width: 100%;
          border: 0;
          font-size: 3em;
          color: #fff;
          background: #0006;
          cursor: pointer;
        }
        .playing button {
          opacity: 0;
        }
        input {
          width: min(92vw, 140vh);
          margin-top: 1.2em;
          accent-color: #00bcf1;
        }
        body:not(.playing) * {
          animation-play-state: paused !important;
        }
        .bob {
          animation: bob 2.4s ease-in-out infinite alternate;
        }
        .sway {
          animation: sway 3s ease-in-out infinite alternate;
        }
        .pulse {
          animation: pulse 1.6s ease-in-out infinite alternate;
        }
        .across {
          animation: across ${SECONDS_A_SHOT}s linear both;
        }
        .back {
          animation: back ${SECONDS_A_SHOT}s linear both;
        }
        .rise {
          animation: rise ${SECONDS_A_SHOT}s ease-out both;
        }
        /* Inside an answer there is room for the film alone. */
        @media (max-height: 260px) {
          h1 {
            display: none;
          }
        }
        @keyframes bob {
          to {
            transform: translateY(-8%);
          }
        }
        @keyframes sway {
          from {
            transform: rotate(-5deg);
          }
          to {
            transform: rotate(5deg);
          }
        }
        @keyframes pulse {
          to {
            transform: scale(1.12);
          }
        }
        @keyframes across {
          to {
            left: 88%;
          }
        }
        @keyframes back {
          to {
            left: 8%;
          }
        }
        @keyframes rise {
          from {
            transform: translateY(90%);
          }
        }
      </style>
      <body data-shot="${SECONDS_A_SHOT}">
        <h1>${title}</h1>
        <main>${scenes}<button aria-label="${language === 'en' ? 'Play' : 'Putar'}">▶</button></main>
        <input type="range" min="0" max="${SECONDS_A_SHOT * shots.length}" step="0.1" value="0" aria-label="${title}" />
        <script>
          const scenes = [...document.querySelectorAll('section')];
          const slider = document.querySelector('input');
          const button = document.querySelector('button');
          const shotLength = Number(document.body.dataset.shot);
          const tune = [0, 4, 7, 9, 7, 4, 2, 4, 0, 7, 12, 9, 7, 4, 2, -3];
          let time = 0;
          let last;
          let sound;
          let note = 0;

          function show() {
            const current = Math.min(Math.floor(time / shotLength), scenes.length - 1);
            scenes.forEach((scene, index) => scene.toggleAttribute('hidden', index !== current));
            slider.value = time;
          }

          function pluck() {
            const voice = sound.createOscillator();
            const volume = sound.createGain();
            voice.type = 'triangle';
            voice.frequency.value = 262 * 2 ** (tune[note % tune.length] / 12);
            volume.gain.setValueAtTime(0.12, sound.currentTime);
            volume.gain.exponentialRampToValueAtTime(0.001, sound.currentTime + 1.4);
            voice.connect(volume).connect(sound.destination);
            voice.start();
            voice.stop(sound.currentTime + 1.5);
          }

          function tick(now) {
            if (!document.body.classList.contains('playing')) return;
            time += (now - (last ?? now)) / 1000;
            last = now;
            if (time / 0.55 > note) {
              pluck();
              note = Math.floor(time / 0.55) + 1;
            }
            if (time >= Number(slider.max)) {
              time = 0;
              note = 0;
              document.body.classList.remove('playing');
            }
            show();
            requestAnimationFrame(tick);
          }

          button.onclick = () => {
            sound ??= new AudioContext();
            last = undefined;
            if (document.body.classList.toggle('playing')) requestAnimationFrame(tick);
          };
          slider.oninput = () => {
            time = Number(slider.value);
            note = Math.floor(time / 0.55);
            show();
          };
          show();
        </script>
      </body>
    </html>`;
  // filmPage writes the whole document itself, doctype and styles included, so it goes out as a
  // file of HTML.
  return file('text/html; charset=utf-8', document.text);
}
