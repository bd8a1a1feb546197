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
