/*
 * Describes routes and answers as plain data and checks a call's body before a handler uses it.
 * `bodyOf` and `formOf` first demand the content type and only then parse the text against the
 * schema, so a wrong header is reported before a wrong body. Both parse JSON, which is also what
 * `readBody` makes of a multipart form.
 */
import type { IncomingHttpHeaders } from 'node:http';
import type { z } from 'zod';
import { demand, inExactForm, parseJson } from '../exactForm';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export type Call = {
  /** The origin under which the caller reached the operator. */
  origin: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  text: string;
  /** A decoded `:name` or `*` of the route's path. */
  param(name: string): string;
};

export type Answer = { status?: number; headers?: Record<string, string>; body?: string | Buffer };
export type Route = { method: Method; path: string; answer(call: Call): Answer };

export function route(method: Method, path: string, answer: Route['answer']): Route {
  return { method, path, answer };
}

export function json(value: unknown, status = 200): Answer {
  return { status, ...content('application/json; charset=utf-8', JSON.stringify(value)) };
}

export function content(type: string, body: string | Buffer): Answer {
  return { headers: { 'content-type': type }, body };
}

/**
 * Gives a new answer and leaves the old one as it was; on the same name the added header wins.
 */
export function withHeaders(answer: Answer, headers: Record<string, string>): Answer {
  return { ...answer, headers: { ...answer.headers, ...headers } };
}

export function bodyOf<S extends z.ZodType>(call: Call, schema: S) {
  demandHeader(call, 'content-type', /^application\/json/);
  return inExactForm(schema, parseJson(call.text));
}

/** The fields of a multipart form; a file is `{ name, type, size }`. */
export function formOf<S extends z.ZodType>(call: Call, schema: S) {
  demandHeader(call, 'content-type', /^multipart\/form-data; *boundary=./);
  return inExactForm(schema, parseJson(call.text));
}

/**
 * Node lower-cases incoming header names, so `name` must be lower case too. A missing header fails
 * as `undefined`.
 */
export function demandHeader(call: Call, name: string, form: RegExp) {
  const value = call.headers[name];
  demand(
    typeof value === 'string' && form.test(value),
    `header ${name} must match ${String(form)}, got ${String(value)}`,
  );
}
