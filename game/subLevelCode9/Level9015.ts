import { Label } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import {
	hear,
	hide,
	loop,
	moveOnto,
	once,
	say,
	show,
	sound,
	start,
	wait,
} from "../scripts/frames/shared/cues";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";
import { drawHearts } from "../scripts/frames/talk/hearts";

const LIVES = 3;
/** The marks that the player can give. */
const [GOOD, BAD] = [1, 2];

/**
 * Cards that show a little of what is in them: the player says whether it is something good or something bad, and the card
 * opens. The first letter of a card's name is its row, and the number its column.
 */
export class Level9015 extends ToolkitFrame {
	override readonly fillsScreen = true;
	/** The cards stay in sight to the end. */
	protected override comesNear = false;
	/** The card that opens by itself, to show how it goes. */
	protected example = "a1";
	/** What each of the other cards is, row by row: 1 is good, 2 is bad. */
	protected marks = "121221221121211";
	readonly columns: number = 4;
	protected override loss = [hide("chosen", "red")];
	protected override revive = [loop("host", "idle")];
	/** The mark that the next card gets. */
	currentMode = GOOD;
	/** Wrong marks since the start, or since the last revive. */
	wrongNum = 0;
	private readonly judged = new Set<string>();

	/** The cards to be judged, in the order of their numbers, from 1. */
	get cards(): readonly string[] {
		const all = Array.from(
			{ length: 4 * this.columns },
			(_, i) => `${"abcd"[Math.floor(i / this.columns)]}${(i % this.columns) + 1}`,
		);
		return all.filter((name) => name !== this.example);
	}

	get badCards(): readonly string[] {
		return this.cards.filter((_, i) => Number(this.marks[i]) === BAD);
	}

	protected override opening(): void {
		this.intro = [hear(1), once(this.example, "flip"), loop(this.example, "idle2")];
		this.closing = [
			wait(1),
			hide("right", "wrong"),
			hear(2),
			loop("host", "wins"),

			...this.badCards.map((name) => start(name, "9015_24", "idle2")),
			say(3),
		];
		super.opening();
	}

	clickGood(): void {
		this.choose(GOOD);
	}

	clickBad(): void {
		this.choose(BAD);
	}

	private choose(mode: number): void {
		GameApp.audioManager.playEffect("click");
		this.currentMode = mode;
		this.perform([mode === BAD ? show("red") : hide("red"), moveOnto("chosen", `choose${mode}`, 0.15)]);
	}

	/** A card has been tapped: the key is its number. It is judged at once, and opens. */
	override locigCommon(_dragged: unknown, _target: unknown, key: string): void {
		const number = Number(key);
		const name = this.cards[number - 1];
		if (!name || this.isDecided || this.judged.has(name)) return;
		this.judged.add(name);
		const isRight = Number(this.marks[number - 1]) === this.currentMode;
		if (!isRight) this.wrongNum++;
		this.showState();
		this.updateTipsArray(number);
		const isLost = this.wrongNum === LIVES && !this.allRight();
		const mark = isRight ? "right" : "wrong";
		this.performMove([
			hear(1),
			once(name, "flip"),
			loop(name, "idle2"),
			isLost ? loop("host", "loses") : start("host", name, "idle"),
			sound(isRight ? "yes" : "ao"),
			moveOnto(mark, name, 0),
			show(mark),
		]);
		if (isLost) this.loseCall();
	}

	/** What frames the chosen button goes with it. */
	protected override decide(won = false): boolean {
		if (won && !this.isDecided) this.perform([hide("chosen", "red")]);
		return super.decide(won);
	}

	private get found(): number {
		return this.badCards.filter((name) => this.judged.has(name)).length;
	}

	/** Draws the hearts, and how many bad cards have come out. */
	private showState(): void {
		drawHearts(this.thing("hp"), LIVES - this.wrongNum);
		const label = this.thing("icon")?.get(Label);
		if (label) label.text = label.text.replace(/\d+/, `${this.found}`);
	}

	/** What has been judged stays so; the hearts come back. */
	protected override takeBack(): void {
		this.wrongNum = 0;
		this.showState();
		super.takeBack();
	}
}
