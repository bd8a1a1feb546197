export interface InterviewOutlet {
  id: string | number;
  name: string;
  type: string;
  size: 'Small' | 'Medium' | 'Large' | 'Viral';
  icon: string;
  color: string;
}

export interface InterviewRequest {
  id: number;
  outlet: InterviewOutlet;
  tone: 'Friendly' | 'Neutral' | 'Spicy';
  topics: string[];
}

export interface Interviews {
  /** Newest first. */
  requests: InterviewRequest[];
  /** In the order in which they were accepted. */
  scheduled: InterviewRequest[];
  archive: unknown[];
}
