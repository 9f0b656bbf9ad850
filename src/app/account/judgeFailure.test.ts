/*
 * Checks how `judgeFailure` sorts errors into a clear refusal, with its reason, and an unknown
 * outcome after which the request may still have been carried out.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { z } from 'zod';
import { HttpError } from './client';
import { judgeFailure } from './judgeFailure';
import { SignedOutError } from './openSession';

/**
 * The code is not made of digits, so the HTTP status decides, and only from 400 up can it be a
 * refusal.
 */
const answered = (status: number) =>
  new AxiosError('', 'ERR_BAD_RESPONSE', undefined, undefined, { status } as AxiosResponse);
/**
 * A code of digits is judged before the status, so even 43 is a refusal, while 500 to 599 stay
 * unknown.
 */
const platform = (code: string) =>
  new HttpError('', code, undefined, undefined, { status: Number(code) } as AxiosResponse);
/**
 * A validation error carries neither code nor status.
 */
const notJson = z.object({}).safeParse('<html>').error;

test.each([
  ['no answer', new AxiosError('Network Error', 'ERR_NETWORK'), 'unknown', undefined],
  ['a time-out', new AxiosError('', 'ECONNABORTED'), 'unknown', undefined],
  ['408', answered(408), 'unknown', undefined],
  ['503', answered(503), 'unknown', undefined],
  ["the platform's 500", platform('500'), 'unknown', undefined],
  ['a page in place of an answer', notJson, 'unknown', undefined],
  ['a page that leads elsewhere', answered(302), 'unknown', undefined],
  ['401', answered(401), 'refused', 'signed-out'],
  ["the platform's 421", platform('421'), 'refused', 'signed-out'],
  ['a sign-out before it was sent', new SignedOutError(), 'refused', 'signed-out'],
  ['429', answered(429), 'refused', 'too-many'],
  ['409', answered(409), 'refused', 'other'],
  ["the platform's 2006", platform('2006'), 'refused', 'other'],
  ["the platform's 43", platform('43'), 'refused', 'other'],
])('%s', (_, error, status, reason) => {
  expect(judgeFailure(error)).toEqual({ status, error, ...(reason && { reason }) });
});
