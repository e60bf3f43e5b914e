import { type Node, Sprite, stopTweens, tween } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { FindCollectFrame } from "../scripts/frames/find/FindCollectFrame";
import { TalkingCollectFrame, write } from "./TalkingCollectFrame";

/** Behind the calendar and behind the door lie two of the things. */
export class Level5001 extends FindCollectFrame {
	protected hints = [1, 2, 3, 4, 5, 6, 7, 8, 11, 9, 12, 10];

	onTouchStart(): void {
		this.isTouch("rili");
		this.isTouch("door1");
	}

	onTouchEnd(): void {
		if (this.targetName === "rili") {
			if (this.checkDir("up")) this.onDropRiLi();
		} else if (this.isClick("door1")) this.onClickDoor();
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
	protected reportFind(spot: number): void {
		super.reportFind(spot);
		if (spot === 9) for (const who of ["grandfather", "grandmother"]) this.setAni(who, "caught", true);
	}
}

/** A pilgrims' tale: each trick that is played brings out another thing. */
export class Level5002 extends TalkingCollectFrame {
	protected iconPath = "tex/f";
	protected hints = [1, 2, 8, 10, 11, 3, 3, 5, 6, 4, 7, 9];
	canDropBoy = false;
	canDropSLT = false;

	/** Spots 6 and 7 are one entry of the list. */
	protected countedSpots(): number {
		return this.point - 1;
	}

	onTouchStart(): void {
		this.isTouch("tang");
		this.isTouch("tangsengfazhang");
		this.isTouch("xianrenz", true);
		if (this.canDropBoy) this.isTouch("boy", true);
		if (this.canDropSLT) this.isTouch("shuilongt");
	}

	onTouchEnd(): void {
		if (this.isClick("tang")) this.onClickTang();
		else if (this.targetName === "tangsengfazhang") this.onDropFaZhang();
		else if (this.isDrog("fangjian")) this.onDropToFangJian();
		else if (this.isDrog("huolongguopos")) this.onDropToHLG();
		else if (this.targetName === "shuilongt") this.onDropSLT();
	}

	onClickTang(): void {
		this.state = 0;
		this.blackDict.set("tang", true);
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
		if (!this.checkDir("up")) return;
		this.blackDict.set("tangsengfazhang", true);
		this.state = 0;
		this.showAni("tang", "5002_5", "idle", () => {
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
		if (this.targetName !== "boy") return;
		this.show("boy", false);
		this.showWordGC("新婚夜。一个小娃娃出来了。", () => {
			this.showAni("baby", "5002_4", "", () => this.show("an5"));
		});
	}

	onDropToHLG(): void {
		if (this.targetName !== "xianrenz") return;
		this.show("xianrenz", false);
		this.show("xianrenz2");
		this.canDropSLT = true;
	}

	onDropSLT(): void {
		if (!this.checkDir("right")) return;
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

	onFindAnswer(spot: Node): void {
		super.onFindAnswer(spot);
		if (spot.name === "an1") GameApp.audioManager.playEffect("5002_4");
	}

	protected reportFind(spot: number): void {
		const half = spot === 6 || spot === 7;
		if (!half || (this.blackDict.get("an6") && this.blackDict.get("an7"))) super.reportFind(spot);
	}
}

/** Four reveals, each with a remark. */
export class Level5003 extends TalkingCollectFrame {
	protected iconPath = "tex/F";
	protected winDelay = 1;

	onTouchStart(): void {
		for (const name of ["chuanghu", "door", "rili", "nv"]) this.isTouch(name);
	}

	onTouchEnd(): void {
		if (this.targetName === "chuanghu") this.onDropChuangHu();
		else if (this.isClick("door")) this.onClickDoor();
		else if (this.targetName === "rili") this.onDropRili();
		else if (this.targetName === "nv") this.onDropNv();
	}

	onDropChuangHu(): void {
		if (!this.checkDir("right")) return;
		this.blackDict.set("chuanghu", true);
		this.state = 0;
		this.showAni("chuanghu", "5003_3", "5003_3_idle2", () => {
			this.show("an3");
			this.state = 1;
		});
	}

	onClickDoor(): void {
		this.bringOut("door", "5003_6", 2, "an6");
	}

	onDropRili(): void {
		if (this.checkDir("up")) this.bringOut("rili", "5003_8", 3, "an8");
	}

	onDropNv(): void {
		if (this.checkDir("down")) this.bringOut("nv", "5003_11", 1, "an11");
	}

	private bringOut(name: string, animation: string, line: number, spot: string): void {
		this.blackDict.set(name, true);
		this.showAni(name, animation, "", () => {
			this.showSpeak(line);
			this.show(spot);
		});
	}

	protected reportFind(spot: number): void {
		if (spot === 9) this.showSpeak(5);
		if (spot === 12) this.showSpeak(4);
		super.reportFind(spot);
	}
}

/** Every find is told. */
export class Level5004 extends TalkingCollectFrame {
	protected iconPath = "tex/f";
	protected hints = [1, 2, 3, 5, 4, 6, 7, 8, 9, 10, 11, 12];
	/** So long the last find is talked about. */
	protected readonly lastFind = 3.6;

	onTouchStart(): void {
		this.isTouch("naiping_1");
		this.isTouch("girl1_1");
		this.isTouch("zhucai", true);
		this.isTouch("nan2_tui1");
	}

	onTouchEnd(): void {
		if (this.targetName === "naiping_1") this.swap("up", "naiping_1", "an1");
		else if (this.targetName === "girl1_1") this.swap("up", "girl1_1", "girl1_2", "an2");
		else if (this.isDrog("girl5_1")) this.onDropToGirl();
		else if (this.targetName === "nan2_tui1") this.swap("right", "nan2_tui1", "nan2_tui2", "an9");
	}

	/** After a swipe one thing goes and others come. */
	private swap(way: "up" | "right", gone: string, ...come: string[]): void {
		if (!this.checkDir(way)) return;
		this.show(gone, false);
		for (const name of come) this.show(name);
	}

	onDropToGirl(): void {
		if (this.targetName !== "zhucai") return;
		this.show("zhucai", false);
		this.show("girl5_1", false);
		this.show("girl5_2");
		this.show("an12");
	}

	protected reportFind(spot: number): void {
		super.reportFind(spot);
		this.showSpeak(spot);
	}
}
