/*
 * Leads a person through opening an account: branches and forms are offered, an application is
 * created, its questions are answered, it is submitted, and the checks after that are played.
 * Applications live in `world.opening`, and each handler looks them up among those of the
 * signed-in person. `isOpen` divides the course in two: answers may change only while it holds,
 * and the later steps are refused until it no longer does. Most calls pass through
 * `withApplication`, every kind of answer ends in `keep`, and `wireApplication` gives the
 * applications their outward form.
 */
import { type Context, Hono } from 'hono';
import { complain, keysOff, ok, refuse, withAccessToken, withoutCredential } from '../answers';
import { FIRM } from '../firm';
import { type Application, branchOf, type Kept, type Upload } from '../opening/application';
import { fileProblem, missingIn, problemOf } from '../opening/checks';
import { countryList } from '../opening/countries';
import type { BuiltForm, Question } from '../opening/formBuilder';
import { nonResidentForm, residentForm } from '../opening/forms';
import { SampleFormData } from '../opening/sampleForm';
import { makePdf } from '../pdf';
import type { Person, World } from '../world';

/**
 * These are the forms that `/forms/get` can hand out. The sample form is reachable there by its
 * id, while new applications take the form that `branchOf` gives.
 */
const forms = [residentForm, nonResidentForm, SampleFormData.form];

/**
 * Keyed by form id. The same names serve as titles of the forms and, in the branch list, as the
 * name of the branch.
 */
const formNames: Readonly<Record<number, string>> = { 209: 'Non-Resident Indian', 210: 'Resident Indian' };
const formInfo = ({ id, version }: BuiltForm) => ({
  id,
  version,
  translations: [{ data: formNames[id], language: 'en' }],
});

/**
 * Turns a kept answer into what the app receives. Exactly how it was answered shows in the fields:
 * a choice fills `option_id`, a file fills `document`, and both leave `data` empty. The document
 * carries the id of its answer, not one of its own.
 */
const wireAnswer = (question: Question, { id, data, option, file }: Kept, person: Person) => ({
  id,
  question_id: question.id,
  data,
  option_id: option ?? null,
  answered_by: Number(person.id),
  question_system_identifier: question.system_identifier,
  document: file
    ? {
        id,
        name: file.name,
        current_status: null,
        question_system_identifier: question.system_identifier,
      }
    : null,
});

/**
 * Ids are compared as texts because calls may bring them as text or number, while the map of
 * answers holds them as the form has them. The result is undefined when the application's form has
 * no such question.
 */
const questionOf = ({ form }: Application, id: unknown) =>
  form.questions.find((question) => String(question.id) === String(id));

/** An application as the lists bring it; `isWhole` adds its answers. */
function wireApplication(application: Application, isWhole = false) {
  const { id, person, form, status, createdAt, updatedAt, submittedAt, checkResult } = application;
  // An answer whose question is not on the form is left out rather than sent without its question.
  const answers = [...application.answers].flatMap(([questionId, kept]) => {
    const question = questionOf(application, questionId);
    return question ? [wireAnswer(question, kept, person)] : [];
  });
  const timestamps = { created_at: createdAt, updated_at: updatedAt };
  // The uid is the id added to 100,000, so application 7 becomes "A100007"; the PDF heading is
  // built by the same sum and has to stay in step. `user_id` is shifted by 5000, and `qev_user_id`
  // is the person's id itself.
  return {
    id,
    uid: `A${100_000 + id}`,
    account_number: null,
    form_id: form.id,
    form_version: form.version,
    firm_id: 1,
    qev_firm_id: Number(FIRM),
    branch_id: branchOf(person).id,
    qev_branch_id: person.branch,
    user_id: Number(person.id) + 5000,
    qev_user_id: Number(person.id),
    initiator_id: 3,
    qev_initiator_id: 31,
    compliance_id: null,
    qev_compliance_id: null,
    status,
    submitted_at: submittedAt,
    current_status: { id: 1, status, note: null, reason: null, timestamps },
    form: formInfo(form),
    timestamps,
    documents: answers.flatMap(({ document }) => document ?? []),
    ...(isWhole && {
      answers,
      applicants: checkResult ? [{ latest_background_check: { global_id_status: checkResult } }] : [],
      current_custodian_request: application.custodianRequest,
    }),
  };
}

/** Opening an account: applications, their forms and answers. */
export function opening(world: World) {
  const app = new Hono();
  const signedIn = withAccessToken(world);
  // A missing or unreadable JSON body becomes an empty object, so a handler meets absent fields
  // and can answer in its usual way instead of throwing.
  const body = (context: Context) => context.req.json().catch(() => ({}));
  const { opening: office } = world;

  type Work = (
    application: Application,
    given: Record<string, unknown>,
    context: Context,
    person: Person,
  ) => Response | Promise<Response>;

  /** Finds the person's own application that a call names under one of these keys. */
  const withApplication = (work: Work, keys: readonly string[], { idKey = 'application_id' } = {}) =>
    signedIn(async (context, person) => {
      // The order matters to the caller: surplus keys are complained about first, and only then is
      // the application looked up. `work` can therefore rely on an application that exists and
      // belongs to the person.
      const given = await body(context);
      const off = keysOff(given, keys);
      if (off) return complain(context, off);
      // The id has to arrive as a text, since the comparison is strict; the number 7 does not find
      // application 7, but "7" does.
      const application = office.of(person).find(({ id }) => String(id) === given[idKey]);
      return application
        ? work(application, given, context, person)
        : refuse(context, 404, 4040, 'This application is unknown');
    });

  /** An application that is no longer the person's to change. */
  const closed = (context: Context) => refuse(context, 409, 4090, 'The application has been submitted');

  app.post('/zid/api/countries/list', withoutCredential, async (context) =>
    (await context.req.text())
      ? complain(context, 'the list of countries takes no body')
      : context.json({ status: true, countries: countryList }),
  );

  app.post(
    '/zid/api/branches/list',
    signedIn(async (context, person) => {
      const off = keysOff(await body(context), ['with']);
      if (off) return complain(context, off);
      // A person is offered a single branch with a single form, and the create call checks its
      // input against the same source.
      const { id, form } = branchOf(person);
      const initiator = { id: 3, qev_id: 31, first_name: 'Account', last_name: 'Desk', disabled: 0 };
      const branch = { id, qev_id: person.branch, name: formNames[form.id], is_enabled: true };
      return context.json({
        status: true,
        branches: [{ ...branch, initiators: [initiator], forms: [formInfo(form)] }],
      });
    }),
  );

  app.post(
    '/zid/api/forms/get',
    signedIn(async (context) => {
      const given = await body(context);
      const off = keysOff(given, ['with', 'id', 'form_id']);
      if (off) return complain(context, off);
      // As with applications, the id of the form is expected as a text.
      const form = forms.find(({ id }) => String(id) === given.form_id);
      if (!form) return refuse(context, 404, 4041, 'This form is unknown');
      const { id, version, pages } = form;
      return context.json({ status: true, form: { id, version, pages } });
    }),
  );

  app.post(
    '/zid/api/applications/list',
    signedIn(async (context, person) => {
      const off = keysOff(await body(context), ['with', 'order_by']);
      if (off) return complain(context, off);
      const applications = office.of(person).map((application) => wireApplication(application));
      return context.json({ status: true, applications });
    }),
  );

  app.post(
    '/zid/api/applications/get',
    withApplication(
      (application, _, context) => context.json(ok({ application: wireApplication(application, true) })),
      ['with', 'id'],
      { idKey: 'id' },
    ),
  );

  app.post(
    '/zid/api/applications/create',
    signedIn(async (context, person) => {
      const given = await body(context);
      const off = keysOff(given, ['with', 'branch_id', 'initiator_id', 'form_id']);
      if (off) return complain(context, off);
      const { id, form } = branchOf(person);
      // All three ids must be texts that repeat what the branch list offered; "3" is the id of the
      // initiator given there.
      if (given.branch_id !== String(id) || given.form_id !== String(form.id) || given.initiator_id !== '3')
        return complain(context, 'branch, initiator or form is not one that the person was offered');
      // A person has at most one open application, so another can be created only after the
      // present one is submitted.
      if (office.of(person).some(({ isOpen }) => isOpen))
        return complain(context, 'the person has an application that can be continued');
      return context.json({ status: true, messages: {}, application: wireApplication(office.open(person)) });
    }),
  );

  /** Keeps an answer, or says what is wrong with it. */
  function keep(application: Application, question: Question | undefined, value: unknown, file?: Upload) {
    if (!question) return { messages: ['This question is unknown'] };
    // A refusal set for a question's system identifier wins over the real checks, so even a valid
    // answer is turned down with that message.
    const asked = office.refusals.get(question.system_identifier);
    // A file is judged by `fileProblem` and the largest size allowed, anything else by
    // `problemOf`, which also receives the application.
    const problem =
      asked ??
      (file ? fileProblem(question, file, office.largestFile) : problemOf(question, value, application));
    if (problem) return { messages: [problem] };
    // A question with options is answered by the id of one: the value "12" is kept as option 12
    // with empty `data`. A question without options keeps the value as text.
    const isChoice = question.options.length > 0;
    const kept: Kept = {
      id: world.number(),
      data: file || isChoice ? '' : String(value),
      option: isChoice ? Number(value) : undefined,
      file,
    };
    // The map is keyed by the question's id, so a new answer replaces the earlier one and has a
    // fresh id of its own. This point is reached only after all checks, so a refused answer leaves
    // the answers and the status as they were.
    application.answers.set(question.id, kept);
    application.touch('in_progress');
    // The result holds either `answer` or `messages`, and callers tell success from failure by
    // which one is there.
    return { answer: wireAnswer(question, kept, application.person) };
  }

  // Two kinds of request share this path, and the content type decides which reader gets the body:
  // a form goes to `upload`, everything else is read as JSON. Both handlers are constants defined
  // below, which works because this function runs only when a request comes in.
  app.post('/zid/api/applications/answer', async (context) => {
    if (!context.req.header('content-type')?.startsWith('multipart/form-data')) return answerOne(context);
    return upload(context);
  });

  const answerWith = (context: Context, { answer, messages }: ReturnType<typeof keep>) =>
    answer
      ? context.json(ok({ answer }))
      : context.json(
          { status: 'fail', message: 'The answer was refused', messages: { data: messages } },
          422,
        );

  const answerOne = withApplication(
    (application, { question_id, data }, context) =>
      application.isOpen
        ? answerWith(context, keep(application, questionOf(application, question_id), data))
        : closed(context),
    ['application_id', 'question_id', 'data'],
  );

  // Repeats the steps of `withApplication`, which cannot be used here because it reads the body as
  // JSON. The fields of a form arrive as texts, so the id compares directly.
  const upload = signedIn(async (context, person) => {
    const given = await context.req.parseBody();
    const off = keysOff(given, ['application_id', 'question_id', 'data']);
    if (off) return complain(context, off);
    const { data } = given;
    if (!(data instanceof File)) return complain(context, 'the file is no file');
    const application = office.of(person).find(({ id }) => String(id) === given.application_id);
    if (!application) return refuse(context, 404, 4040, 'This application is unknown');
    if (!application.isOpen) return closed(context);
    const content = new Uint8Array(await data.arrayBuffer());
    const file = { name: data.name, type: data.type, content };
    // The empty text fills the place of the value; the file as last argument is what makes `keep`
    // treat the answer as an upload.
    return answerWith(context, keep(application, questionOf(application, given.question_id), '', file));
  });

  app.post(
    '/zid/api/applications/answer-multiple',
    withApplication(
      (application, { answers }, context) => {
        if (!application.isOpen) return closed(context);
        if (!Array.isArray(answers) || !answers.length) return complain(context, 'no answer was sent');
        // The keys of all entries are checked before any is kept, so a malformed entry refuses the
        // whole batch and changes nothing.
        const off = answers.map((entry) => keysOff(entry, ['question_id', 'data'])).find(Boolean);
        if (off) return complain(context, off);
        // Answers are kept one by one in the order sent, so a later one is checked against an
        // application that already holds the earlier ones. A refused answer undoes none of the
        // others: the call still answers ok, with the failures listed under `error`. If a question
        // appears twice with valid answers, the last one stands.
        const results = answers.map(({ question_id, data }) => {
          const question = questionOf(application, question_id);
          // For an unknown question the id goes back as it was sent, so the app can match the
          // error to its entry.
          return { question_id: question?.id ?? question_id, ...keep(application, question, data) };
        });
        const success = results.flatMap(({ question_id, answer }) => (answer ? { question_id, answer } : []));
        const error = results.flatMap(({ question_id, messages }) =>
          messages ? { question_id, errors: { data: messages } } : [],
        );
        return context.json(ok({ answers: { success, error } }));
      },
      ['application_id', 'answers'],
    ),
  );

  app.post(
    '/zid/api/applications/delete-answer',
    withApplication(
      (application, { question_id }, context) => {
        if (!application.isOpen) return closed(context);
        // The map holds numbers as keys, so the id is converted first; the text "12" would not
        // match the key 12. Deleting an answer that is not there succeeds as well.
        application.answers.delete(Number(question_id));
        return context.json({ status: true });
      },
      ['application_id', 'question_id'],
    ),
  );

  app.post(
    '/zid/api/applications/submit',
    withApplication(
      (application, _, context) => {
        // Does not use `closed`, because this call reports its failures as `status` false with
        // `messages`, the same shape as missing answers below.
        if (!application.isOpen)
          return context.json(
            { status: false, messages: { Application: 'has been submitted already' } },
            409,
          );
        // An empty object means that nothing is missing. Otherwise its entries go back as the
        // messages, and the application stays open to be completed.
        const missing = missingIn(application);
        if (Object.keys(missing).length) return context.json({ status: false, messages: missing }, 422);
        application.touch('submitted');
        // `steps` records the calls in the order they came; `step` below appends the later names
        // to the same list.
        application.steps.push('submit');
        return context.json({ status: true, messages: {}, application: wireApplication(application) });
      },
      ['application_id'],
    ),
  );

  /** What happens after the submission, each step once the one before is done. */
  const step = (name: string, keys: readonly string[], answer: (application: Application) => object) =>
    withApplication((application, _, context) => {
      // This test comes before anything is recorded, so a call made too early leaves no trace in
      // `steps`. The fields that `answer` returns are spread last into the reply.
      if (application.isOpen) return refuse(context, 409, 4091, 'The application has not been submitted');
      application.steps.push(name);
      return context.json({ status: true, messages: {}, ...answer(application) });
    }, keys);

  app.post(
    '/zid/api/applications/background-check',
    step('background-check', ['application_id', 'with'], (application) => {
      application.touch('background_check_in_progress');
      // The result follows `isVerified`, the same property that the identity service consults. It
      // has to be set before `wireApplication` runs, since the whole form of the application reads
      // it to fill `applicants`.
      application.checkResult = application.isVerified ? 'PASSED' : 'DOCUMENTATION_REQUIRED';
      return { application: wireApplication(application, true) };
    }),
  );
  app.post(
    '/zid/api/applications/verify-documents',
    step('verify-documents', ['application_id', 'with', 'applicant'], (application) => ({
      application: wireApplication(application),
    })),
  );
  app.post(
    '/zid/api/applications/custodian/send',
    step('custodian', ['application_id', 'with'], (application) => {
      application.touch('compliance_in_review');
      // Set before the application is written out, because its whole form carries this request as
      // `current_custodian_request`.
      application.custodianRequest = { id: world.number(), type: 'open', status: 'pending' };
      return { application: wireApplication(application, true) };
    }),
  );

  app.post(
    '/zid/api/applications/pdf/applicant',
    signedIn(async (context, person) => {
      const given = await body(context);
      // Here the id is compared as it is, without turning it into a text, so the body has to bring
      // a number, unlike the calls that go through `withApplication`.
      const application = office.of(person).find(({ id }) => id === given.application_id);
      if (!application) return refuse(context, 404, 4040, 'This application is unknown');
      const answers = Object.entries(application.told).map(([name, answer]) => `${name}: ${answer}`);
      // The document gets the heading and at most the first 30 answers, each as a line of name and
      // value.
      const pdf = makePdf([[`Application A${100_000 + application.id}`, ...answers.slice(0, 30)]]);
      return context.body(pdf, 200, { 'content-type': 'application/pdf' });
    }),
  );

  return app;
}
