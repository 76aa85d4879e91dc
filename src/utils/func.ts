// One line for each helper group. A name that two groups export does not compile.
export {};
