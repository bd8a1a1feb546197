/*
 * Takes the player through the photos of a crop job and hands the cut pictures back together. Each
 * photo gets its own Cutter, which opens the file, keeps the framing and turns it into a picture.
 * Drags, keys and the slider all change that framing through the functions of the framing module,
 * which keep the frame covered. The results gather in one list until the last photo is cut, and
 * then go to the job's finish. Leaving early or a photo that fails clears the job instead.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { type PictureShape, showToast } from '../../core/page';
import { later } from '../../core/this-career';
import { nextFrame } from '../../platform/frames';
import { adviceOn } from '../../platform/hidden-drawings';
import { openPhoto, type Photo } from '../../platform/pictures';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { Icon } from '../../ui/icon';
import { Slider } from '../../ui/slider';
import { useLive } from '../../ui/use-live';
import { takeIn } from '../take-in';
import css from './crop.module.css';
import { type Cropping, cancelCropping, cropping } from './cropping';
import {
  ASPECTS,
  CLOSEST,
  type Framing,
  moved,
  nextShape,
  shownPart,
  UNTOUCHED,
  type Way,
  zoomed,
} from './framing';
import { PhotoStage } from './photo-stage';

/**
 * Shares of the frame by which the photo itself moves. ArrowLeft pushes the photo to the right, so
 * that the view goes left.
 */
const NUDGES: Record<string, Way> = {
  ArrowLeft: [0.05, 0],
  ArrowRight: [-0.05, 0],
  ArrowUp: [0, 0.05],
  ArrowDown: [0, -0.05],
};
/**
 * "=" is the plus key without Shift on many keyboards. The factors are reciprocal, so a step
 * nearer and a step back cancel out, unless a limit cuts one of them short.
 */
const ZOOMS: Record<string, number> = { '+': 1.2, '=': 1.2, '-': 1 / 1.2 };

export function CropScreen() {
  const job = useLive(cropping);
  // The array of files serves as the key by its identity. A job with another array starts afresh
  // at its first photo, with its own shape and no pictures left from the job before.
  return <div class={css.screen}>{job && <Photos key={job.files} job={job} />}</div>;
}

/** Shows the photos one after another. The chosen shape holds for all that follow. */
function Photos({ job }: { job: Cropping }) {
  const [place, setPlace] = useState(0);
  const [shape, setShape] = useState(job.wish.shape);
  // A ref, as nothing on the screen depends on it. The pictures keep the order of the files.
  const cut = useRef<string[]>([]);
  const next = (picture: string) => {
    cut.current.push(picture);
    // With three files, places 0 and 1 lead on, and after place 2 the job gets all three pictures.
    if (place + 1 < job.files.length) setPlace(place + 1);
    else job.finish(cut.current);
  };
  // The key gives each photo a new Cutter, so framing and the busy state start over. The shape
  // lives out here because it has to outlast that.
  return <Cutter key={place} job={job} place={place} shape={shape} onShape={setShape} onDone={next} />;
}

interface CutterProps {
  job: Cropping;
  place: number;
  shape: PictureShape;
  onShape: (shape: PictureShape) => void;
  onDone: (picture: string) => void;
}

/** One photo that can't be used ends the whole choice. */
function giveUp(error: unknown): void {
  console.warn('[PHOTO]', error);
  showToast('Photo Skipped', adviceOn(error, "That photo couldn't be opened. Try another image."), 'error');
  // Pictures already cut from earlier photos are dropped as well, since only finish hands them
  // over.
  cancelCropping();
}

function Cutter({ job: { files, wish }, place, shape, onShape, onDone }: CutterProps) {
  const dialog = useDialog<HTMLDivElement>(true, LEVEL.crop);
  const file = files[place]!;
  const [framing, setFraming] = useState(UNTOUCHED);
  const [isWorking, setIsWorking] = useState(false);
  const photo = useOpenPhoto(file, giveUp);
  // The unturned aspect, as the framing functions account for turns themselves. The 1 before the
  // photo is open has no effect on the framing, because moving and zooming do nothing until then.
  const own = photo ? photo.width / photo.height : 1;
  const frame = ASPECTS[shape];
  const aspects = [own, frame] as const;

  // Several pointer events can arrive before the next render. The updater lets each build on the
  // result of the last instead of on an outdated framing.
  const move = (way: Way) => photo && setFraming((now) => moved(now, way, ...aspects));
  const zoom = (change: (now: number) => number) =>
    photo && setFraming((now) => zoomed(now, change(now.zoom), ...aspects));

  const cut = (from: Photo, how: Framing) => {
    // This is never set back: success leads to a new Cutter or ends the job, and failure cancels
    // it.
    setIsWorking(true);
    const work = () => {
      let picture: string;
      try {
        picture = takeIn(file, from, wish, [shownPart(how, ...aspects), frame]);
      } catch (error) {
        return giveUp(error);
      }
      // Stands outside the try, so that an error while handing over isn't reported as a photo that
      // couldn't be opened.
      onDone(picture);
    };
    // Cropping a large photo blocks the page, so the frame in which the button says that comes first.
    nextFrame(() => later(0, work));
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const way = NUDGES[event.key];
    const nearer = ZOOMS[event.key];
    // In an input, such as a range slider, arrows keep their own meaning. Other keys pass through
    // untouched, so Tab still moves the focus.
    if (event.target instanceof HTMLInputElement || !(way || nearer)) return;
    event.preventDefault();
    if (way) move(way);
    if (nearer) zoom((now) => now * nearer);
  };

  return (
    <div
      ref={dialog}
      role="dialog"
      aria-modal="true"
      aria-label="Crop your photo"
      tabIndex={-1}
      class={css.dialog}
      onKeyDown={onKeyDown}
    >
      <Tools
        isReady={photo !== null}
        isWorking={isWorking}
        shape={shape}
        onRotate={() => setFraming(({ turns }) => ({ ...UNTOUCHED, turns: (turns + 1) % 4 }))}
        onShape={() => {
          // The turns stay, but position and zoom start over, because a position that fits one
          // shape may not fit the next. A 4:3 photo at x 0.375 still covers a square, while a 16:9
          // frame needs its full width and so x 0.5.
          onShape(nextShape(shape));
          setFraming(({ turns }) => ({ ...UNTOUCHED, turns }));
        }}
        onCut={() => photo && cut(photo, framing)}
      />
      <PhotoStage
        keepsTransparency={wish.keepsTransparency}
        photo={photo}
        isRound={shape === 'round'}
        frame={frame}
        framing={framing}
        onMove={move}
        onZoom={zoom}
      />
      <p class={css.line}>{whatToDo(place, files.length, shape === 'round')}</p>
      <footer class={css.foot}>
        <p class="small">Pinch or slide</p>
        <div class={css.zoom}>
          <Icon name="minus" />
          <Slider
            label="Zoom"
            least={1}
            most={CLOSEST}
            step={0.01}
            value={framing.zoom}
            disabled={!photo}
            onChange={(next) => zoom(() => next || 1)}
          />
          <Icon name="plus" />
        </div>
      </footer>
    </div>
  );
}

interface ToolsProps {
  /** The photo is open. */
  isReady: boolean;
  /**
   * True from the tap on CROP. It disables that button, so a photo can't be cut twice.
   */
  isWorking: boolean;
  shape: PictureShape;
  onRotate: () => void;
  onShape: () => void;
  onCut: () => void;
}

/**
 * Back has no disabled state, so the player can leave even while a photo is opening. A round
 * picture locks the shape button, since its next shape would be round again.
 */
const Tools = ({ isReady, isWorking, shape, onRotate, onShape, onCut }: ToolsProps) => (
  <header class={`${css.bar} bar-text pt-[max(env(safe-area-inset-top),10px)]`}>
    <button type="button" class={css.tool} aria-label="Back" onClick={cancelCropping}>
      <Icon name="chevron-left" />
    </button>
    <span class="flex-1" />
    <button type="button" class={css.tool} aria-label="Rotate" disabled={!isReady} onClick={onRotate}>
      <Icon name="rotate-right" />
    </button>
    <button
      type="button"
      class={css.tool}
      aria-label={`Change crop shape, now ${shape}`}
      disabled={!isReady || shape === 'round'}
      onClick={onShape}
    >
      <Icon name="crop-simple" />
      <span class="text-small font-bold large-text:hidden">{shape}</span>
    </button>
    <button
      type="button"
      class={css.use}
      disabled={!isReady || isWorking}
      aria-busy={isWorking}
      onClick={onCut}
    >
      {isWorking ? 'Working…' : 'CROP'}
    </button>
  </header>
);

function whatToDo(place: number, count: number, isRound: boolean): string {
  // With several photos the progress replaces the hint, for round pictures too. Places count from
  // 0, so place 0 of 3 reads "Photo 1 of 3".
  if (count > 1) return `Photo ${place + 1} of ${count}`;
  return isRound ? 'Position the round label' : 'Choose the visible area';
}

/** The open photo, or undefined while it is being decoded. It is closed with the screen. */
function useOpenPhoto(file: File, onFailure: (error: unknown) => void): Photo | null {
  const [photo, setPhoto] = useState<Photo | null>(null);
  useEffect(() => {
    // Set once this photo is left. Without it, a late failure would still show its message and
    // cancel whatever job is open by then.
    let isLeft = false;
    const opening = openPhoto(file);
    opening.then(
      (opened) => !isLeft && setPhoto(opened),
      (error) => !isLeft && onFailure(error),
    );
    // Waits for the opening itself rather than reading the state, so a photo that opens only after
    // the player has left is closed too. The empty handler is for a failed opening, which leaves
    // nothing to close.
    return () => {
      isLeft = true;
      opening.then(
        (opened) => opened.close(),
        () => {},
      );
    };
  }, [file]);
  return photo;
}
