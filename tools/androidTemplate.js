/** Changes a part of the project's template, or says that it is no longer there. */
exports.replace = (text, part, by) => {
  if (!part.test(text)) throw new Error(`The template of the Android project has changed: no ${part}`);
  return text.replace(part, by);
};
