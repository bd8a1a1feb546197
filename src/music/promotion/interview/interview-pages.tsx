import type { ComponentChildren } from 'preact';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import css from './interview.module.css';

interface Answer {
  text: string;
  style: string;
  risk?: true;
}

interface QuestionPageProps<Given extends Answer> {
  /** The name of the interviewer. */
  children: ComponentChildren;
  tag: string;
  asked: string;
  answers: readonly Given[];
  onAnswer: (answer?: Given) => void;
  skipLabel: string;
}

/** Give it a new `key` for every question. Otherwise a double tap could also answer the next one. */
export function QuestionPage<Given extends Answer>(props: QuestionPageProps<Given>) {
  const { children, tag, asked, answers, onAnswer, skipLabel } = props;
  return (
    <div class={`custom-scroll rests-first ${css.question}`}>
      {children}
      <p class="label mt-4">{tag}</p>
      <h2 class={`title ${css.asked}`} style={{ fontSize: textSize(asked.length <= 80 ? 24 : 19) }}>
        {asked}
      </h2>
      <div class="mt-auto grid gap-2 pt-6">
        {answers.map((answer) => (
          <button
            key={answer.text}
            type="button"
            class={`${css.answer} ${answer.risk ? css.risky : ''}`}
            onClick={() => onAnswer(answer)}
          >
            <span>“{answer.text}”</span>
            <span class={css.style}>
              {answer.style}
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
  icon: string;
  /** The style of the icon. */
  look: string;
  title: string;
  line: string;
  rated: string;
  rating: string;
  /** The colour of the rating. */
  tone: string;
  figures: readonly (readonly [label: string, figure: string])[];
  /** The buttons. */
  children: ComponentChildren;
}

export function ResultPage(props: ResultPageProps) {
  const { icon, look, title, line, rated, rating, tone, figures, children } = props;
  return (
    <div class={`custom-scroll rests-first ${css.result}`}>
      <Icon name={icon} class={`text-[52px] ${look}`} />
      <h1 class="figure mt-5 text-[34px]">{title}</h1>
      {/* `dir="auto"` would mark the line as typed by the player, and keep it in English. */}
      <p class="mt-2 break-words text-ink-2 [unicode-bidi:plaintext]">{line}</p>
      <section class="card mt-7 w-full text-left">
        <div class="flex items-baseline justify-between">
          <p class="label">{rated}</p>
          <b class={tone}>{rating}</b>
        </div>
        <div class="mt-3 grid grid-cols-2 gap-2">
          {figures.map(([label, figure]) => (
            <FigureTile key={label} label={label} figure={figure} />
          ))}
        </div>
      </section>
      <div class="mt-auto grid w-full gap-2 pt-6">{children}</div>
    </div>
  );
}
