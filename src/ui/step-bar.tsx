/** Shows how many of a few steps are done, such as the pages of a form or the weeks of a tour. */
export function StepBar({ step, of }: { step: number; of: number }) {
  return (
    <div role="img" aria-label={`Step ${step} of ${of}`} class="flex gap-1">
      {Array.from({ length: of }, (_, index) => (
        <i
          key={index}
          class={`h-[3px] flex-1 rounded-full transition-colors duration-300 ${index < step ? 'bg-violet' : 'bg-track'}`}
        />
      ))}
    </div>
  );
}

interface StepsProps {
  /** The current step, from 1. */
  at: number;
  names: readonly string[];
  /** The title of the screen. If it names the step already, only the next one is added. */
  title: string;
}

/** The way through something that is made in steps: "Design · Next: Price". */
export function Steps({ at, names, title }: StepsProps) {
  const [now, next] = names.slice(at - 1);
  const isNamed = now === title;
  return (
    <>
      <StepBar step={at} of={names.length} />
      <p class="small mt-2">
        {!isNamed && <b class="text-ink">{now}</b>}
        {next ? `${isNamed ? '' : ' · '}Next: ${next}` : isNamed && 'Last step'}
      </p>
    </>
  );
}
