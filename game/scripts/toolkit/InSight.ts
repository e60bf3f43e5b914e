import { Component } from "../../../engine";

/** The level is about this thing: speech bubbles keep off it as off a picture with a face. */
export class InSight extends Component {}
