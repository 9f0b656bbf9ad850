import { ownValue } from '@/kit/data';
import type { PdfUrls, RegulationsResponse } from './schemas';

export interface Regulation {
  definitionId: number;
  container: string;
  /** Absent when it cannot be read. Such a document is not put in front of anybody. */
  type?: 'OPTIONAL' | 'REQUIRED';
  isAccepted: boolean;
  name: string;
  description: string;
  /** Both are empty when the content server lists no file. */
  pdfName: string;
  pdfUrl: string;
}

export interface RegulationDecision {
  container: string;
  definitionId: number;
  accepted: boolean;
}

/** One document for each container: its first definition, joined with its file. */
export function concatPdfToRegulations(
  answer: RegulationsResponse,
  pdfUrls: PdfUrls,
  nowMs: number,
): Record<string, Regulation> {
  return Object.fromEntries(
    Object.entries(answer).map(([container, [definition]]) => {
      const [name = '', description = ''] = definition.name.split('|');
      const url = ownValue(pdfUrls, container) ?? '';
      const pdfName = url.slice(url.lastIndexOf('/') + 1);
      // The timestamp gets past every cache: the customer must read the version that they accept.
      const pdfUrl = url && `${url}?timestamp=${nowMs}`;
      return [container, { ...definition, container, name, description, pdfName, pdfUrl }];
    }),
  );
}

export function regulationsToSign(regulations: Record<string, Regulation>): Regulation[] {
  return Object.values(regulations).filter((doc) => doc.type === 'REQUIRED' && !doc.isAccepted);
}

export function toDecision(regulation: Regulation, accepted: boolean): RegulationDecision {
  return { container: regulation.container, definitionId: regulation.definitionId, accepted };
}
