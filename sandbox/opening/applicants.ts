import { ZidApplicationStatuses } from '../../app/features/onboarding/state/applicationStatuses';
import { BRANCHES } from '../firm';
import type { Seed } from '../world';

/** Somebody for each status that an application can have, and a non-resident who is filling in theirs. */
export const applicants: Seed[] = [
  ...Object.values(ZidApplicationStatuses).map(
    (status): Seed => [
      `${status}@opening.test`,
      'Anil',
      'Bose',
      `has an application that is "${status}"`,
      { isLinked: false, applications: [status] },
    ],
  ),
  [
    'abroad@opening.test',
    'Leela',
    'Thomas',
    'lives abroad and is opening an account',
    { isLinked: false, branch: BRANCHES.nonResident, applications: ['in_progress'] },
  ],
];
