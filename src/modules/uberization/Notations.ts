import type { Question } from './types';

/** The vendor's questions about a visit. */
export class Notations {
  constructor(private readonly questions: Question[]) {}

  byRate(rate: number): Question[] {
    return this.questions.filter(({ rateRelated }) => rateRelated === rate);
  }
}
