export { correct as won, spoil as lost } from "../wrongChars";
