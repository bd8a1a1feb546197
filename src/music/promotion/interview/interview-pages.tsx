import type { ComponentChildren } from 'preact';
import { interviewerPicture, interviewRoom } from '../../../data/interviewers';
import { MOODS, type Mood } from '../../../data/moods';
import { inSense } from '../../../i18n/in-language';
import { FigureTile } from '../../../ui/figure-tile';
import { ProgressBar } from '../../../ui/progress-bar';
import { CornerSign, FramedSitter } from '../../../ui/sitter';
import { useFocusInside } from '../../../ui/use-focus-inside';
import { AcrossTable } from './across-table';
import css from './interview.module.css';

interface Answer {
  text: string;
  style: string;
  risk?: true;
}

/** Somebody who asks questions. Their mood tells how the answers went down. */
interface Interviewer {
  /** The id of their outlet. */
  outlet: string | number;
  mood: Mood;
}

const LIGHTS: Record<Mood, string> = {
  eager: 'var(--color-up)',
  interested: 'var(--color-violet)',
  hesitant: 'var(--color-gold)',
  offended: 'var(--color-down)',
  leaving: 'var(--color-down)',
};

const seated = ({ outlet, mood }: Interviewer) => ({
  picture: interviewerPicture(outlet),
  posture: MOODS.indexOf(mood),
});

/** How far the interview is, above the header. */
export const Progress = ({ done }: { done: number }) => (
  <div class="absolute inset-x-edge top-[max(env(safe-area-inset-top)-8px,6px)]">
    <ProgressBar value={done} label="Interview" />
  </div>
);

interface QuestionPageProps<Given extends Answer> {
  by: Interviewer;
  tag: string;
  asked: string;
  answers: readonly Given[];
  onAnswer: (answer?: Given) => void;
  skipLabel: string;
}

/** Give it a new `key` for every question. Otherwise a double tap could also answer the next one. */
export function QuestionPage<Given extends Answer>(props: QuestionPageProps<Given>) {
  const { by, tag, asked, answers, onAnswer, skipLabel } = props;
  // The answer that was pressed has gone, and the next question is read out.
  const page = useFocusInside<HTMLDivElement>(asked);
  return (
    <div ref={page} tabIndex={-1} class={`custom-scroll ${css.question}`}>
      <AcrossTable
        person={seated(by)}
        room={interviewRoom(by.outlet)}
        colour={LIGHTS[by.mood]}
        said={asked}
        class={css.scene}
      >
        <p class="label mt-1.5">{inSense(tag, 'to talk about')}</p>
      </AcrossTable>
      <div data-binds="true" class="rests-first mt-auto grid gap-2 pt-4">
        {answers.map((answer) => (
          <button
            key={answer.text}
            type="button"
            class={`${css.answer} ${answer.risk ? css.risky : ''}`}
            onClick={() => onAnswer(answer)}
          >
            <span>“{answer.text}”</span>
            <span class={css.style}>
              {inSense(answer.style, 'of an answer')}
              {answer.risk && <b>High risk · High reward</b>}
            </span>
          </button>
        ))}
        <button type="button" class="small min-h-11 underline" onClick={() => onAnswer()}>
          {skipLabel}
        </button>
      </div>
    </div>
  );
}

interface ResultPageProps {
  by: Interviewer;
  icon: string;
  /** The style of the icon. */
  look: string;
  title: string;
  line: string;
  rated: string;
  rating: string;
  /** The colour of the rating. */
  tone: string;
  figures: readonly (readonly [label: string, figure: string, note?: string])[];
  /** The buttons. */
  children: ComponentChildren;
}

export function ResultPage(props: ResultPageProps) {
  const { by, icon, look, title, line, rated, rating, tone, figures, children } = props;
  return (
    <div class={`custom-scroll ${css.result}`}>
      <span class="relative">
        <FramedSitter {...seated(by)} room={interviewRoom(by.outlet)} />
        <CornerSign icon={icon} look={look} />
      </span>
      <h1 class="figure mt-6 text-[34px]">{title}</h1>
      {/* `dir="auto"` would mark the line as typed by the player, and keep it in English. */}
      <p class="mt-2 break-words text-ink-2 [unicode-bidi:plaintext]">{line}</p>
      <section class="card mt-7 w-full text-left">
        <div class="flex items-baseline justify-between">
          <p class="label">{rated}</p>
          <b class={tone}>{rating}</b>
        </div>
        <div class="mt-3 grid grid-cols-2 gap-2">
          {figures.map(([label, figure, note]) => (
            <FigureTile key={label} label={label} figure={figure} note={note} />
          ))}
        </div>
      </section>
      <div class="rests-first mt-auto grid w-full gap-2 pt-6">{children}</div>
    </div>
  );
}
