import { type Node, Sprite, stopTweens, tween } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { FindCollectFrame } from "../scripts/frames/find/FindCollectFrame";
import { drag, onto, swipe, type Touchable, tap, use } from "../scripts/frames/shared/touchables";
import { TalkingCollectFrame, write } from "./TalkingCollectFrame";

/** Behind the calendar and behind the door lie two of the things. */
export class Level5001 extends FindCollectFrame {
	protected override hints = [1, 2, 3, 4, 5, 6, 7, 8, 11, 9, 12, 10];

	protected override reveals() {
		return [tap("door1", () => this.onClickDoor()), swipe("rili", "up", () => this.onDropRiLi())];
	}

	onDropRiLi(): void {
		this.show("rili", false);
		this.show("an9");
		GameApp.audioManager.playEffect("5001_2");
	}

	onClickDoor(): void {
		GameApp.audioManager.playEffect("5001_1");
		this.show("door1", false);
		this.show("door2");
		this.show("an11");
	}

	/** His secret money comes to light: he wakes up, and she has seen it. */
	protected override reportFind(spot: number): void {
		super.reportFind(spot);
		if (spot === 9) for (const who of ["grandfather", "grandmother"]) this.setAni(who, "caught", true);
	}
}

/** What the pilgrims say, by the numbers of their lines. */
const SAYS = {
	staff: 2,
	groom: 3,
	room: 14,
	bare: 4,
	planted: 5,
	veil: 6,
	bun: 7,
	bag: 8,
	prickles: 9,
	noStick: 10,
	plant: 11,
	oneBoot: 12,
	bothBoots: 13,
} as const;

/** A pilgrims' tale: each trick that is played brings out another thing. */
export class Level5002 extends TalkingCollectFrame {
	protected override iconPath = "tex/f";
	protected override hints = [1, 2, 8, 10, 11, 3, 3, 5, 6, 4, 7, 9];
	canDropBoy = false;
	canDropSLT = false;

	/** Spots 6 and 7 are one entry of the list. */
	protected override countedSpots(): number {
		return this.point - 1;
	}

	protected override reveals(): Touchable[] {
		const toRoom = ["fangjian", "ljf"].map((name) => onto(name, () => this.onDropToFangJian()));
		const toFruit = ["huolongguopos", "field", "shuilongt"].map((name) =>
			onto(name, () => this.onDropToHLG()),
		);
		const toPig = () => this.onClickTang();
		return [
			{ ...swipe("shuilongt", "right", () => this.onDropSLT()), when: () => this.canDropSLT },
			this.answers("shuilongt", SAYS.bare),
			{ ...drag("boy", ...toRoom), when: () => this.canDropBoy, missed: () => this.reply(SAYS.room) },
			{ ...drag("xianrenz", ...toFruit), missed: () => this.reply(SAYS.prickles) },
			{ ...swipe("tangsengfazhang", "up", () => this.onDropFaZhang()), when: () => !this.canDropBoy },
			this.answers("tangsengfazhang", SAYS.noStick),
			...["zhu", "tang"].map((name) => tap(name, toPig, () => !this.isOut(3))),
		];
	}

	/** Something that brings out nothing, or nothing any more: the finger is told why. */
	private answers(name: string, line: number): Touchable {
		return { name, endings: [], missed: () => this.reply(line) };
	}

	/** Whoever is stuck has just heard more. */
	private reply(line: number): void {
		if (this.inSight.length || !this.vainMoves.isStuck) this.showSpeak(line);
	}

	/** Nothing is in sight any more, and he doesn't know how to go on. */
	protected override help(): void {
		if (!this.isOutOfPlay && !this.inSight.length) this.tellWhatLacks();
	}

	private isOut(spot: number): boolean {
		return !!this.nodeDict.get(`an${spot}`)?.active;
	}

	/** Says how the next thing comes out. */
	private tellWhatLacks(): void {
		if (!this.isOut(3)) this.showSpeak(SAYS.bun);
		else if (!this.isOut(4)) this.showSpeak(SAYS.veil);
		else if (!this.isOut(5)) this.showSpeak(SAYS.room);
		else if (!this.isOut(9)) this.showSpeak(this.canDropSLT ? SAYS.planted : SAYS.plant);
		else if (!this.blackDict.get("an4")) this.showSpeak(SAYS.bag);
	}

	onClickTang(): void {
		this.state = 0;
		this.setAni("zhu", "5002_3", true);
		this.show("baozi", false);
		GameApp.audioManager.playEffect("5002_3");
		this.showAni("tang", "5002_3", "idle", () => {
			this.showSpeak(1, () => this.hideAllduihua(), false);
			this.state = 1;
			this.show("an3");
		});
	}

	onDropFaZhang(): void {
		this.state = 0;
		this.show("tangsengfazhang", false);
		this.say(SAYS.staff, SAYS.groom);
		this.showAni("tang", "5002_5", "idle", () => {
			this.show("tangsengfazhang");
			GameApp.audioManager.playEffect("5002_2");
			this.showAni("boy", "5002_5a", "5002_5b", () => {
				this.setAni("ljf", "idle2", true);
				this.show("meng", false);
				this.canDropBoy = true;
				this.show("an4");
				this.state = 1;
			});
		});
	}

	onDropToFangJian(): void {
		this.showWordGC("新婚夜。一个小娃娃出来了。", () => {
			this.showAni("baby", "5002_4", "", () => this.show("an5"));
		});
	}

	onDropToHLG(): void {
		this.show("xianrenz2");
		this.canDropSLT = true;
		this.showSpeak(SAYS.planted);
	}

	onDropSLT(): void {
		this.blackDict.set("shuilongt", true);
		this.state = 0;
		GameApp.audioManager.playEffect("5002_5");
		this.showAni("shuilongt", "5002_9", "idle2", () => {
			this.show("xianrenz2", false);
			this.show("an9");
			const fruit = this.nodeDict.get("huolongguopos")?.get(Sprite);
			if (fruit) fruit.enabled = true;
			this.state = 1;
		});
	}

	/** A card with a text between two moments of the tale. */
	showWordGC(text: string, done: () => void): void {
		const card = this.nodeDict.get("wordGC");
		const label = card?.child("word");
		if (!card || !label) {
			done();
			return;
		}
		write(card, text);
		card.active = true;
		stopTweens(label);
		label.opacity = 0;
		tween(label)
			.to(0.25, { opacity: 255 })
			.wait(2)
			.call(done)
			.to(0.25, { opacity: 0 })
			.call(() => {
				card.active = false;
			})
			.start();
	}

	override onFindAnswer(spot: Node): void {
		super.onFindAnswer(spot);
		if (spot.name === "an1") GameApp.audioManager.playEffect("5002_4");
	}

	protected override reportFind(spot: number): void {
		const isBoot = spot === 6 || spot === 7;
		const hasBoth = this.blackDict.get("an6") && this.blackDict.get("an7");
		if (isBoot) this.showSpeak(hasBoth ? SAYS.bothBoots : SAYS.oneBoot);
		if (!isBoot || hasBoth) super.reportFind(spot);
	}
}

/** Four reveals, each with a remark. */
export class Level5003 extends TalkingCollectFrame {
	protected override iconPath = "tex/F";
	protected override winDelay = 1;

	protected override reveals() {
		return [
			swipe("rili", "up", () => this.bringOut("rili", "5003_8", 3, "an8")),
			swipe("nv", "down", () => this.bringOut("nv", "5003_11", 1, "an11")),
			tap("door", () => this.bringOut("door", "5003_6", 2, "an6")),
			swipe("chuanghu", "right", () => this.onDropChuangHu()),
		];
	}

	onDropChuangHu(): void {
		this.blackDict.set("chuanghu", true);
		this.state = 0;
		this.showAni("chuanghu", "5003_3", "5003_3_idle2", () => {
			this.show("an3");
			this.state = 1;
		});
	}

	private bringOut(name: string, animation: string, line: number, spot: string): void {
		this.blackDict.set(name, true);
		this.showAni(name, animation, "", () => {
			this.showSpeak(line);
			this.show(spot);
		});
	}

	protected override reportFind(spot: number): void {
		if (spot === 9) this.showSpeak(5);
		if (spot === 12) this.showSpeak(4);
		super.reportFind(spot);
	}
}

/** Every find is told. */
export class Level5004 extends TalkingCollectFrame {
	protected override iconPath = "tex/f";
	protected override hints = [1, 2, 3, 5, 4, 6, 7, 8, 9, 10, 11, 12];
	/** So long the last find is talked about. */
	protected override readonly lastFind = 3.6;

	protected override reveals() {
		return [
			// Whoever finds her odd has found her ticket.
			tap(
				"girl5_2",
				() => this.findTicket(),
				() => !this.blackDict.get("an12"),
			),
			{ name: "girl5_2", endings: [], missed: () => this.showSpeak(14) },
			swipe("nan2_tui1", "right", () => this.swap("nan2_tui1", "nan2_tui2", "an9")),
			use("zhucai", ["girl5_1"], () => this.swap("girl5_1", "girl5_2", "an12")),
			// Who presses her hears why she isn't odd yet.
			{ name: "girl5_1", endings: [], missed: () => this.showSpeak(13) },
			swipe("girl1_1", "up", () => this.swap("girl1_1", "girl1_2", "an2")),
			swipe("naiping_1", "up", () => this.swap("naiping_1", "an1")),
		];
	}

	private findTicket(): void {
		const ticket = this.nodeDict.get("an12");
		if (ticket) this.onFindAnswer(ticket);
	}

	/** One thing goes and others come. */
	private swap(gone: string, ...come: string[]): void {
		this.show(gone, false);
		for (const name of come) this.show(name);
	}

	protected override reportFind(spot: number): void {
		super.reportFind(spot);
		this.showSpeak(spot);
	}
}
