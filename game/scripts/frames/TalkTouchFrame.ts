import { Label, type Node, Skeleton, stopTweens, type TouchEvent, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../index";
import { PointConvert } from "../utils/PointConvert";
import { TweenUtil } from "../utils/TweenUtil";
import { type Cues, playCues, type Stage } from "./cues";
import { type Lines, parted } from "./lines";
import { fitRing } from "./ring";
import { Speaker } from "./Speaker";
import { TouchMapFrame } from "./TouchMapFrame";
import { type Hand, type Refusals, refusalOf, type Touchable, takeFirst } from "./touchables";

/** How the levels on the map differ. */
export interface TalkForms {
	/**
	 * Where the bubbles are: "child", the children of "duihua", with a label "zk"; "role", nodes named like the roles,
	 * and "talk_", nodes named "talk_" and the role, with a label "word".
	 */
	bubbles: "child" | "role" | "talk_";
	/** Which bubbles go: those of others when a line begins, all at its end, or only the speaker's own at its end. */
	hides: "before and after" | "before" | "after" | "own" | "never";
	/** A dragged thing is held above the finger. */
	lifted: boolean;
	/** The map can be panned where it is larger than its viewport. */
	pans: boolean;
	/** `onTouchMove` hears the moves of fingers that hold nothing, too. */
	freeMoves: boolean;
	/** How a line sounds that is only heard: as the level's voice, or beside it as an effect, "single" one at a time. */
	asides: "voice" | "effect" | "single";
	/** The answers that the panel counts; 0 shows no count. */
	total: number;
	/** Seconds from the last line to the result. */
	winDelay: number;
	loseDelay: number;
}

/** Seconds after which a bubble goes whose line was cut. */
const LONGEST_BUBBLE = 7;

const STANDARD: TalkForms = {
	bubbles: "child",
	hides: "before and after",
	lifted: false,
	pans: true,
	freeMoves: false,
	asides: "voice",
	total: 0,
	winDelay: 3,
	loseDelay: 1,
};

/**
 * A scene on a panning map, whose people talk; what is dragged lies on the map while it is held. A level says in
 * `touchables` what a press can take and what a release does, or overrides `onTouchStart` and `onTouchEnd`.
 */
export abstract class TalkTouchFrame extends TouchMapFrame implements Hand {
	/** How this level differs from the standard. */
	protected forms: Partial<TalkForms> = {};
	/** The lines that open the level. */
	protected intro: readonly number[] = [];
	/** Who says what when a thing comes back from him unused. */
	protected refusals: Refusals = {};
	/** The answers left to find. */
	point = 0;
	/** Holds the bubbles, and carries the timelines of the scripted lines. */
	duihua!: Node;
	protected speaker!: Speaker;
	/** How many lines each role has begun. */
	private readonly lastLines = new Map<string, number>();
	private touched: Touchable | null = null;
	/** The held thing was shown before it was taken. */
	private wasShown = true;

	private readonly players: Stage = {
		say: (...lines) => this.say(...lines),
		hear: (id, done) => this.hear(id, done),
		figure: (name) => this.named(name)?.get(Skeleton),
		playSpine: (skeleton, name, loop, done) => {
			if (skeleton && loop) this.setAni(skeleton.node.name, name, true);
			else if (skeleton) this.showAni(skeleton.node.name, name, "", done);
		},
		thing: (name) => (typeof name === "string" ? (this.named(name) ?? null) : name),
		after: (seconds, fn) => this.after(seconds, fn),
		quiet: () => this.hideAllduihua(),
		hurry: () => {},
	};

	protected form<K extends keyof TalkForms>(name: K): TalkForms[K] {
		return this.forms[name] ?? STANDARD[name];
	}

	onLoad(): void {
		super.onLoad();
		this.heldAboveFinger = this.form("lifted");
		this.winDelay = this.form("winDelay");
		this.registerEvent();
		this.rememberMap();
		this.duihua = this.nodeDict.get("duihua") ?? this.nodeDict.get("talk") ?? this.node;
		const label = this.form("bubbles") === "child" ? "zk" : "word";
		this.speaker = new Speaker(this, { of: (role) => this.bubbleOf(role), label });
	}

	init(levelConfig: LevelConfig): void {
		super.init(levelConfig);
		this.targetName = "";
		this.initData();
		this.speaker.load(() => this.showUI());
	}

	/** Prepares the level before its lines are there; input is closed until the opening has ended. */
	protected initData(): void {
		this.state = 0;
		this.point = this.form("total");
	}

	/** Adds the panel; the level opens when its title stands. */
	showUI(): void {
		GameApp.uiManager?.addLayer(this.levelConfig, this, this.form("total"), 1, () => this.opening());
	}

	/** The beginning of the level: its first lines, after which input is open. */
	protected opening(): void {
		this.say(...this.intro, () => {
			this.state = 1;
		});
	}

	private bubbleOf(role: string): Node | null | undefined {
		const form = this.form("bubbles");
		if (form === "child") return this.duihua.child(role);
		const named = form === "talk_" ? this.nodeDict.get(`talk_${role}`) : undefined;
		return named ?? this.nodeDict.get("talk")?.child(role) ?? this.nodeDict.get(role);
	}

	/** Says lines in turn, and then does what follows: surely, and once. Something else that is said ends them. */
	protected say(...lines: Lines): void {
		this.speaker.inTurn(lines, (id, ended) => this.showSpeak(id, ended));
	}

	/**
	 * Says a line in the speaker's bubble, or as a subtitle; the bubble goes when the voice has ended. `done` never
	 * comes when another line cuts this one: see `say`.
	 */
	showSpeak(id: number, done?: () => void, hideAfter = true): void {
		this.speaker.cut();
		const hides = this.form("hides");
		if (hides.startsWith("before")) this.hideAllduihua();
		const role = this.speaker.lines.get(`${id}`)?.role ?? "";
		if (hides === "own") this.forgetLater(role);
		this.speaker.say(id, () => {
			if (hides === "own") this.hideduihua(role);
			else if (hideAfter && hides.endsWith("after")) this.hideAllduihua();
			done?.();
		});
	}

	/** Plays a scene, and then does what follows. */
	protected perform(cues: Cues, done: () => void = () => {}): void {
		playCues(cues, this.players, done);
	}

	/** A line that another speaker cuts never ends: its bubble goes all the same, unless the same one speaks again. */
	private forgetLater(role: string): void {
		const line = (this.lastLines.get(role) ?? 0) + 1;
		this.lastLines.set(role, line);
		this.after(LONGEST_BUBBLE, () => {
			if (this.lastLines.get(role) === line) this.hideduihua(role);
		});
	}

	/** Lets a line be heard without showing it; `done` comes at the end of a voice alone. */
	showSpeakNokuang(id: number, done?: () => void): void {
		const form = this.form("asides");
		const sound = this.speaker.lines.get(`${id}`)?.sound ?? "";
		if (form === "voice") this.speaker.voiceOf(id, done);
		else if (form === "single") GameApp.audioManager.playEffect6(sound);
		else GameApp.audioManager.playEffect(sound);
	}

	/** The same for a scene, which goes on at the end; what sounds beside the lines takes no time. */
	private hear(id: number, done?: () => void): void {
		if (this.form("asides") === "voice")
			this.speaker.inTurn([id, done], (line, ended) => this.showSpeakNokuang(line, ended));
		else {
			this.showSpeakNokuang(id);
			done?.();
		}
	}

	/** Hides all bubbles and the subtitle. */
	hideAllduihua(): void {
		const form = this.form("bubbles");
		const holder = form === "child" ? this.duihua : this.nodeDict.get("talk");
		for (const bubble of holder?.children ?? []) bubble.active = false;
		if (form === "talk_")
			for (const node of this.node.descendants()) if (node.name.startsWith("talk_")) node.active = false;
		this.layerScript?.hideZiMuLabel();
	}

	/** Hides the bubbles of one role. */
	hideduihua(role: string): void {
		for (const bubble of this.duihua.children) if (bubble.name === role) bubble.active = false;
		this.layerScript?.hideZiMuLabel();
	}

	/** Shows a caption for two seconds, then calls on. */
	showWordGC(text: string, done?: () => void): void {
		const card = this.nodeDict.get("wordGC");
		const word = card?.child("word");
		if (!card || !word) {
			done?.();
			return;
		}
		const label = word.get(Label);
		if (label) label.text = text;
		card.active = true;
		stopTweens(word);
		word.opacity = 0;
		tween(word)
			.to(0.25, { opacity: 255 })
			.wait(2)
			.call(() => done?.())
			.to(0.25, { opacity: 0 })
			.call(() => {
				card.active = false;
			})
			.start();
	}

	// ---- touches

	/** What a press can take, in the order of the tests: the first that it lies on is taken. */
	protected touchables(): readonly Touchable[] {
		return [];
	}

	onTouchStart(_event: TouchEvent): void {
		this.touched = takeFirst(this.touchables(), this);
		const { held, name } = this.touched ?? {};
		const item = held ? this.named(held) : null;
		this.wasShown = item?.active ?? true;
		if (item && held !== name) {
			item.active = true;
			this.setTouch(item, true);
		}
		this.touched?.taken?.(this);
	}

	onTouchEnd(event: TouchEvent): void {
		const ending = this.touched?.endings.find((one) => one.fits(this));
		if (!ending) return;
		if (this.moveIcon && !ending.stays) this.moveIcon.active = false;
		this.letGo();
		// What stays lies where the act puts it: without its name it is not sent home.
		if (ending.stays) this.targetName = "";
		ending.act(event);
	}

	onTouchEndCallback(event: TouchEvent): void {
		const { moveIcon } = this;
		super.onTouchEndCallback(event);
		if (!this.touched) return;
		const { missed } = this.touched;
		if (moveIcon) moveIcon.active = this.wasShown;
		this.letGo();
		missed?.(this);
		const line = moveIcon && this.state !== 0 ? refusalOf(this.refusals, moveIcon.name, this) : 0;
		if (line) this.showSpeak(line);
	}

	private letGo(): void {
		const { touched } = this;
		this.touched = null;
		touched?.letGo?.();
	}

	onTouchMoveCallback(event: TouchEvent): void {
		super.onTouchMoveCallback(event);
		if (this.form("freeMoves") && this.state !== 0 && !this.moveIcon) this.onTouchMove(event);
	}

	onMaskTouchMoveCallback(event: TouchEvent): void {
		if (this.form("pans")) super.onMaskTouchMoveCallback(event);
	}

	nudge(name: string): void {
		TweenUtil.nudge(this.named(name));
	}

	isUnderFinger(name: string): boolean {
		return !this.blackDict.get(name) && this.checkTouch(this.nodeDict.get(name), this.endTouchPos);
	}

	/** Whether a thing that can be dragged is of a kind. */
	checkNodeType(name: string, kind = "qian"): boolean {
		return this.dataDict.get(name)?.type === kind;
	}

	/** Whether the held node lies on the named one; with a source, only while that one is held. */
	isDrog(name: string, source = this.targetName): boolean {
		return this.targetName !== name && this.targetName === source && super.isDrog(name);
	}

	/** The same for a held node that is one of several. */
	isDrog2(name: string, sources: readonly string[]): boolean {
		return sources.includes(this.targetName) && this.isDrog(name);
	}

	/** Offers the touch to names in order; the first that it hits is dragged. */
	addTouchMoveListener(names: readonly string[]): boolean {
		return names.some((name) => this.isTouch(name, true));
	}

	/** What is dragged lies on the map, above everything. */
	protected lift(node: Node): void {
		const map = this.nodeDict.get("map");
		if (map && node.parent !== map) {
			const place = PointConvert.convetOtherNodeSpaceAR(node, map);
			map.addChild(node);
			node.position = place;
		}
		super.lift(node);
	}

	protected sendHome(node: Node): void {
		const home = this.dataDict.get(node.name)?.oriParent;
		if (home?.valid && node.parent !== home) home.addChild(node);
		super.sendHome(node);
	}

	protected fitRing(circle: Node, node: Node): void {
		fitRing(circle, node);
	}

	/** The level is won: input closes, the last lines are said, and then the result comes. */
	showWin(...lastLines: readonly number[]): void {
		this.endLevel(true, this.winDelay, ...lastLines);
	}

	/**
	 * The level is lost in the same way. With a function at the end the player may take the last move back: it puts the
	 * scene in order, and input opens again.
	 */
	showFail(...lastLines: Lines): void {
		const { ids, after: takeBack } = parted(lastLines);
		const revive = () => {
			this.state = 1;
			takeBack?.();
			this.checkWin();
		};
		this.endLevel(false, this.form("loseDelay"), ...ids, takeBack && revive);
	}

	/** Ends a level that has nothing left to find. */
	checkWin(): void {}
}
