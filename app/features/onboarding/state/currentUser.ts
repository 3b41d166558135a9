import { list, model, one, raw, text } from '#/services/model';

class UserLink extends model({ branchId: text('branch_id') }) {
  get branchIdValue() {
    return this.getBranchId;
  }
}

class CurrentUser extends model({
  firstName: text('first_name'),
  lastName: text('last_name'),
  email: text(),
  phone: text(),
  isEmailVerified: raw<boolean>('email_verified'),
  links: list(() => UserLink, 'harrowen_user_links').or([]),
}) {
  get firstNameValue() {
    return this.getFirstName;
  }
  get lastNameValue() {
    return this.getLastName;
  }
  get emailValue() {
    return this.getEmail;
  }
  get phoneValue() {
    return this.getPhone;
  }
  get harrowenUserLinksValue() {
    return this.getLinks;
  }
}

/** The person as the sign-in service knows them right now. */
export class CurrentUserAuthResponse extends model({ user: one(() => CurrentUser).or(new CurrentUser()) }) {
  get currentUserValue() {
    return this.getUser;
  }
}
