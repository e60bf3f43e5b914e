// One file for each component that can be seen; each tells the painter how it looks.
import "./figure";
import "./sprite";
