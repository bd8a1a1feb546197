import { inLanguage } from '../i18n/in-language';

/** "12.9M streams · Pop · Released Nov 2025": the line may only end after a dot. */
export const WholeParts = ({ of }: { of: string }) => (
  <>
    {inLanguage(of)
      .split(' · ')
      .map((part, place, { length }) => (
        <span key={place}>
          <span dir="auto" class="inline-block">
            {place < length - 1 ? `${part} ·` : part}
          </span>{' '}
        </span>
      ))}
  </>
);
