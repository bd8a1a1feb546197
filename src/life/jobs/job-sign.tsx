import type { Job } from '../../core/record/life';
import { Icon } from '../../ui/icon';
import css from './job-sign.module.css';
import { JOB_TEMPLATES } from './job-templates.data';

/** The full name of a job begins with a word of its own, and may end with a note: "Night-Shift Barista (left)". */
const tradeOf = (name: string) =>
  JOB_TEMPLATES.find((trade) => name.replace(/ \(left\)$/, '').endsWith(trade.name));

/** Whom the job needs: anybody, musicians, famous faces, or people who aren't afraid of the police. */
const kindOf = (name: string): string => {
  const trade = tradeOf(name);
  return trade?.risk ? 'crime' : (trade?.needs?.reqType ?? 'anybody');
};

/** What one does in this job, as an icon in the colour of its kind. */
export const JobSign = ({ name, size = 46 }: Pick<Job, 'name'> & { size?: number }) => (
  <span class={css.sign} data-kind={kindOf(name)} style={{ '--size': `${size}px` }}>
    <Icon name={tradeOf(name)?.icon ?? 'briefcase'} />
  </span>
);
