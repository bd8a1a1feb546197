/*
 * Holds the building blocks that the parts of the night share. `NightFrame` sets the banner above
 * the result of the last choice and the content, with an optional dock below. The buttons don't
 * change the night themselves: they call the handler they are given, apart from the one for
 * leaving, which goes to `fesNightAbandon` and its question.
 */
import type { ComponentChildren } from 'preact';
import { BarButton, PictureBar } from '../../../ui/picture-bar';
import type { Festival } from '../catalogue.data';
import { FestivalArt } from '../pieces/art';
import type { NightLogEntry } from '../record';
import { signedPoints } from '../signed';
import css from './night.module.css';
import { fesNightAbandon } from './no-show';

interface FrameProps {
  festival: Festival;
  kicker: string;
  title: string;
  sub?: ComponentChildren;
  /** There is no way back from the stage. */
  isOnStage?: boolean;
  /** The result of the last choice. */
  told?: NightLogEntry;
  children: ComponentChildren;
  /** Buttons at the bottom of the page. */
  dock?: ComponentChildren;
}

/** The frame for one part of the night. */
export function NightFrame(props: FrameProps) {
  // With `isOnStage` the button for leaving is gone, which suits the parts in which `whyStay`
  // would refuse anyway.
  const { festival, kicker, title, sub, isOnStage, told, children, dock } = props;
  return (
    <>
      <PictureBar
        title={title}
        way={!isOnStage && <BarButton label="Leave the festival" icon="xmark" onClick={fesNightAbandon} />}
      />
      <header class={css.banner}>
        <FestivalArt festival={festival} class={css.art} />
        <p class={css.kicker}>{kicker}</p>
        <h1 class="figure mt-1.5 max-w-full text-[32px] leading-[1.08]! break-words">{title}</h1>
        {sub && <p class="mt-1.5 text-[14px] text-ink-2">{sub}</p>}
      </header>
      <div class={css.body}>
        {told && <Outcome entry={told} />}
        {children}
      </div>
      {dock && <div class={css.dock}>{dock}</div>}
    </>
  );
}

/**
 * A choice worth 0 points still shows up, in a neutral colour, because the frame checks for the
 * entry and not for its points.
 */
const Outcome = ({ entry: { d, v } }: { entry: NightLogEntry }) => (
  <p class={css.outcome}>
    <span class="shrink-0 text-center">
      <Worth of={v} />
      <span class="small block">points</span>
    </span>
    <span>{d}</span>
  </p>
);

/** The effect of a choice on the score. */
export const Worth = ({ of }: { of: number }) => (
  <b class={`figure ${css.worth} ${of > 0 ? 'text-up' : of < 0 ? 'text-down' : 'text-ink-3'}`}>
    {signedPoints(of)}
  </b>
);

interface ChoiceProps {
  label: string;
  blurb: string;
  /**
   * Without a tag, no element is drawn for it.
   */
  tag?: string;
  onClick: () => void;
}

export const Choice = ({ label, blurb, tag, onClick }: ChoiceProps) => (
  <button type="button" class={css.choice} onClick={onClick}>
    <b>{label}</b>
    {tag && <span class={css.tag}>{tag}</span>}
    <span class="small mt-1 block">{blurb}</span>
  </button>
);

/**
 * Without `colour`, the button takes the `--accent` that `NightPage` sets around the page from the
 * festival. With one, the new value holds inside this button only.
 */
interface GoButtonProps {
  id?: string;
  isMuted?: boolean;
  /** Replaces the festival's colour. */
  colour?: string;
  onClick: () => void;
  children: string;
}

/** The button to the next part, in the festival's colour. */
export const GoButton = ({ id, isMuted = false, colour, onClick, children }: GoButtonProps) => (
  <button
    type="button"
    id={id}
    class={`wide-button ${css.go}`}
    data-muted={isMuted}
    style={colour && { '--accent': colour }}
    onClick={onClick}
  >
    {children}
  </button>
);
