// One file for each component that can be seen; each tells the painter how it looks.
import "./batchItem";
import "./drawing";
import "./editBox";
import "./figure";
import "./label";
import "./liquid";
import "./mask";
import "./sprite";
