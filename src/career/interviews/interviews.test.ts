import { expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import type { InterviewRequest } from '../../core/record/stage';
import { acceptInterview, declineInterview } from './interviews';

const request = (id: number) => ({ id }) as InterviewRequest;

test('accepted interviews wait in the order of acceptance, declined ones are gone', () => {
  const page = recordPage();
  const { interviews } = useCareer(
    career({ interviews: { requests: [1, 2, 3].map(request), scheduled: [request(9)], archive: [] } }),
  );
  acceptInterview(1);
  declineInterview(0);
  acceptInterview(7);
  expect(interviews).toEqual({ requests: [request(3)], scheduled: [request(9), request(2)], archive: [] });
  expect(page.toasts).toEqual([{ title: 'Accepted', message: 'Added to schedule.' }]);
  expect(page.saves).toBe(0);
});
