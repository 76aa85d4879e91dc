const always = () => true;
let audience: () => boolean = always;

/** The requests that `work` starts before its first wait raise the pipeline's popup only while `isThere`. */
export function withAudience<Result>(isThere: () => boolean, work: () => Result) {
  const outer = audience;
  audience = isThere;
  try {
    return work();
  } finally {
    audience = outer;
  }
}

export const currentAudience = () => audience;
