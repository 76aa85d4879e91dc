export const getLastArray = <List>(list: List): List extends readonly (infer Item)[] ? Item | List : List =>
  Array.isArray(list) && list.length > 0 ? list[list.length - 1] : (list as never);
