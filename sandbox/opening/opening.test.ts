/*
 * Opens accounts through the HTTP routes, from the list of branches to the background check, once
 * per kind of customer. desk sets up a fresh world with one person and a call function that posts
 * with that person's token. The test then walks the kept application's own questions and sends an
 * answer to what is asked, so it follows the form without listing its fields. Steps depend on one
 * another: the application is created before documents are fetched, and answered before it can be
 * submitted.
 */
import { Hono } from 'hono';
import { BRANCHES } from '../firm';
import { identity } from '../services/identity';
import { opening } from '../services/opening';
import { World } from '../world';
import type { Application } from './application';
import { typedAnswer } from './fillIn';
import type { Question } from './formBuilder';

/**
 * Takes the first option, which is 'yes' where fillIn says 'no'; that opens the dependent tax,
 * nominee and rate questions too.
 */
const answerFor = (question: Question) =>
  question.options[0] ? String(question.options[0].id) : typedAnswer(question);

function desk(branch: string) {
  const world = new World();
  const person = world.addPerson({ email: 'new@opening.test', password: 'x', branch, isLinked: false });
  const service = new Hono().route('/', opening(world)).route('/', identity(world));
  const headers = {
    authorization: `Bearer ${world.tokens.issue(person.id, 'access').token}`,
    'cache-control': 'no-store',
  };
  const call = async (path: string, body: object | string) => {
    // A form goes out without a content type, so that the runtime can add the one with the
    // boundary between its parts.
    const isForm = body instanceof FormData;
    const answer = await service.request(path, {
      method: 'POST',
      headers: isForm ? headers : { ...headers, 'content-type': 'application/json' },
      body: isForm || typeof body === 'string' ? body : JSON.stringify(body),
    });
    // A status in the JSON body replaces the HTTP status, because the body is spread last. That's
    // why the checks below expect true or 'error' and not a number.
    const text = await answer.text();
    return { status: answer.status, ...(text && JSON.parse(text)) };
  };
  return { world, person, call };
}

test.each([
  ['a resident', BRANCHES.resident, false],
  ['a resident with verified documents', BRANCHES.resident, true],
  ['somebody abroad', BRANCHES.nonResident, false],
])('%s can open an account by answering what is asked', async (_, branch, isDocumented) => {
  const { world, person, call } = desk(branch);
  const { branches } = await call('/zid/api/branches/list', { with: [] });
  const { application } = await call('/zid/api/applications/create', {
    with: [],
    branch_id: String(branches[0].id),
    initiator_id: String(branches[0].initiators[0].id),
    form_id: String(branches[0].forms[0].id),
  });
  const application_id = String(application.id);
  const [kept] = world.opening.of(person) as [Application];
  if (isDocumented) {
    const back = 'vivadozed://digilockerStatus';
    const request = { application_id, user_id: person.id, country_code: 'IN', consent: true };
    const started = await call('/kso-kyc/digilocker/onboarding/init', {
      ...request,
      redirect_url: back,
      callback_url: back,
    });
    expect(started.data.verification_status).toBe('PENDING');
    await call(`/consent/${application_id}`, 'both');
    const found = await call('/kso-kyc/digilocker/onboarding/fetch', { application_id });
    expect(found.data.pan_details.number).toBe('ABCDE1234F');
  }

  // Gender is still open here even when documents were fetched, so submitting has to answer with a
  // message under that label.
  expect((await call('/zid/api/applications/submit', { application_id })).messages).toHaveProperty([
    'Gender',
  ]);
  for (const question of kept.form.questions) {
    // kept is the object that the office itself holds, so this sees the answers that earlier turns
    // sent.
    if (question.is_optional || !kept.isAsked(question)) continue;
    const question_id = String(question.id);
    if (question.type_id !== 3) {
      const answers = [{ question_id, data: answerFor(question) }];
      const { answers: outcome } = await call('/zid/api/applications/answer-multiple', {
        application_id,
        answers,
      });
      expect(outcome.error).toEqual([]);
      continue;
    }
    const form = new FormData();
    form.append('application_id', application_id);
    form.append('question_id', question_id);
    form.append('data', new File(['picture'], 'scan.png', { type: 'image/png' }));
    expect((await call('/zid/api/applications/answer', form)).answer.document.name).toBe('scan.png');
  }
  expect(await call('/zid/api/applications/submit', { application_id })).toMatchObject({ status: true });
  const check = await call('/zid/api/applications/background-check', { application_id, with: [] });
  expect(check.application.applicants[0].latest_background_check.global_id_status).toBe(
    isDocumented ? 'PASSED' : 'DOCUMENTATION_REQUIRED',
  );
  // buildForm numbers from the form's id times 1000, so 1 is no question of it.
  expect(
    (await call('/zid/api/applications/delete-answer', { application_id, question_id: '1' })).status,
  ).toBe('error');
});
