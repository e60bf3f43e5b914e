import { type Node, Skeleton } from "../../engine";
import type { Triggers } from "../../game/scripts";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import type { Offered } from "../../game/scripts/toolkit/Triggers";
import { isAlive } from "../../game/scripts/toolkit/whatMatters";
import { kindLines } from "./refusedThings";

/** What somebody says who has no use for a thing, by the name of his picture: the first line that fits him counts. */
const REFUSALS: readonly (readonly [who: RegExp, ...lines: string[]])[] = [
	[/^baby(?!-chick)/, "咿呀？", "噗——", "呀！呀！", "（伸伸手，又缩回去）"],
	[/robot/, "哔——无法识别。", "错误：用途不明。", "正在理解……理解失败。"],
	[/ghost/, "呜——不——要——", "拿不住……穿过去了。"],
	[/ogre|goblin|alien|monster|dragon/, "吼？", "吼……拿走！", "吼……不合本怪的气质。"],
	[/\b(dog|poodle|wolf|fox)\b/, "汪？", "（闻了闻）……汪！", "呜……汪。"],
	[/\b(cat|tiger|lion|leopard)\b/, "喵？", "喵。（扭头就走）", "（用爪子推开了）", "（看了你三秒）……喵。"],
	[/\b(monkey|orangutan|gorilla)\b/, "吱？", "吱吱！（推回来了）", "（挠挠头）……吱。"],
	[/\b(pig|boar)\b/, "哼哼？", "（拱了拱）哼！"],
	[/\b(cow|ox|buffalo)\b/, "哞？", "哞——（慢慢摇头）", "（嚼着草，没理你）"],
	[/\b(ewe|goat|ram|llama)\b/, "咩？", "咩……不。", "（往后退了一步）"],
	[/\b(horse|donkey|zebra|unicorn)\b/, "嘶？", "（打了个响鼻）", "（甩甩尾巴，没理你）"],
	[/\b(chicken|chick|rooster)\b/, "咯咯？", "（啄了一下）咯！", "咯咯哒！不要！"],
	[/\b(duck|goose|swan)\b/, "嘎？", "嘎嘎！拿走！", "（扭着屁股走开）"],
	[/\b(bird|blackbird|parrot|crow|eagle|owl|dove)\b/, "叽？", "（歪头看了看）叽！", "（扇扇翅膀）不要！"],
	[/\b(mouse|rat|chipmunk|hamster)\b/, "吱？", "（闻了闻，缩回去）", "吱！吱！"],
	[/\b(bear|panda|koala)\b/, "嗷？", "（坐下了，不想动）", "嗷……（扭过头去）"],
	[/\b(fish|dolphin|whale|shark|octopus)\b/, "咕噜？", "（吐了个泡泡）", "咕噜噜……不要。"],
	[/\b(turtle|snail|sloth)\b/, "不……", "等……我……想……想……", "（想到一半，睡着了）"],
	[/\bfrog\b/, "呱？", "呱！（跳开一步）", "（眨眨眼）……呱。"],
	[/^/, "（摇摇头）", "嗯？……不要。", "（假装没看见）"],
];

/** People have something to say about many things; this is for all others. */
const PEOPLE: typeof REFUSALS = [
	[/^(boy|girl|child)/, "不要，不好玩！", "能换成糖吗？", "我才不要呢！", "妈妈说，别人的东西不能拿。"],
	[
		/^(older-person|old-(wo)?man|santa|mrs)/,
		"啊？你说啥？",
		"老啦，用不动喽。",
		"放我这儿，转身就忘。",
		"你们年轻人留着吧。",
	],
	[
		/^(man|woman|person|prince|ninja)/,
		"心领了，心领了！",
		"下次一定！",
		"我就看看，不要。",
		"别，我这儿放不下！",
		"谢谢，真不用！",
		"我用不上，真的。",
		"你自己留着吧。",
	],
];

const ASLEEP = ["Zzz……", "呼……", "（翻了个身）"];

/** What others say of somebody who sleeps … */
const FOR_SLEEPERS = ["嘘，睡得正香呢。", "叫不醒的。"];
/** … or can't answer, since he is frozen, or made of stone … */
const FOR_SILENT = ["叫了，没应。", "一动不动，接不住。"];
/** … and of a thing beside them, whatever was to be done with it. */
const FOR_THINGS = ["用在这儿不对。", "这儿用不上它。", "这俩凑不到一块儿。"];

/** What hangs above everything, a board with a saying or a banner, only adorns the scene. */
const FOR_ADORNMENTS = ["这个呀，看看就好。", "这个只是挂着好看。"];

/** What they say when the thing, or whoever is brought, is right, but the time hasn't come. */
const EARLY = ["先别急，等会儿！", "早了点，等一下！", "还差一步呢！"];

/** What they say when they have had it already, and want something else … */
const HAD = ["这个有过了，换一样！", "又是这个？换一样吧！"];
/** … or nothing more … */
const CONTENT = ["我已经好了，给别人吧！", "一次就够啦！", "还来？换个人吧！"];
/** … and the same of a thing. */
const TRIED = ["这个试过啦！", "这个有过了，换一样吧。"];
const DONE = ["这儿已经好了，换个地方吧。", "这儿弄过啦！"];

/** What they say when they are pressed by a hand that brings nothing, and want a thing … */
const EMPTY_HANDED = ["空着手来呀？", "光戳我没用，拿点什么来！", "手里有什么？给我看看！"];
/** … or one that no longer lies in the tray … */
const SEARCHING = ["东西用完啦！看看哪儿还能动！", "手边没东西了？瞧瞧四周！"];
/** … or none … */
const POKED = ["别戳我呀！", "戳我干吗？看看别处！", "哎，痒！"];
/** … and the same of a thing. */
const BARE_HANDS = ["光用手可不行！", "这样没用，换个办法！"];
/** … or of one that takes nothing itself: nobody is to look for a tool, or to leave it alone. */
const SCENERY = ["咦，没反应。", "没动静呀。", "一动不动。"];
/** The same, where nobody says it. */
const UNMOVED = ["没反应", "没动静"];
/** What can be carried says, or others say of it, that it can. */
const TAKE_ME = ["要带我去哪儿？", "走，带我过去！"];
const LOOSE = ["这个能拿走，拖到哪儿好呢？", "别光按，拖过去试试！"];

const PRESSED = { idle: POKED, wanting: EMPTY_HANDED, searching: SEARCHING, loose: TAKE_ME } as const;

/** An animal, or a monster, only looks up. */
const wondering = (lines: readonly string[]): readonly string[] => {
	const asked = lines.filter((line) => /^[^……]*？$/.test(line));
	return asked.length ? asked : ["嗯？"];
};

/** His face has the mark of those who sleep. */
const sleeps = (somebody: Node) =>
	somebody
		.get(Skeleton)
		?.posed()
		.some(({ name, picture }) => name === "mark" && picture.name === "snore");

type Answers = NonNullable<Triggers["refusals"]>;

/** What people say of a thing, or of somebody who doesn't answer himself. */
function besides({ target, isHad, isDone, pressed }: Offered): readonly string[] {
	if (target.get(TallOnly)) return FOR_ADORNMENTS;
	if (sleeps(target)) return FOR_SLEEPERS;
	if (isHad) return isDone ? DONE : TRIED;
	if (pressed === "loose") return LOOSE;
	if (pressed === "searching") return SEARCHING;
	if (pressed && !isAlive(target)) return pressed === "wanting" ? BARE_HANDS : SCENERY;
	return isAlive(target) ? FOR_SILENT : FOR_THINGS;
}

/**
 * What somebody says when he, or a thing near him, is offered something that nobody there has a use for. Who sleeps leaves the
 * word to the others.
 */
export function refusalsOf(picture: string, isPerson: boolean): Answers {
	const human = PEOPLE.find(([who]) => who.test(picture));
	const [, ...lines] = human ?? REFUSALS.find(([who]) => who.test(picture))!;
	return (somebody, offered) => {
		const { target, item, isEarly, isHad, isDone, isAlone, pressed } = offered;
		const isOther = somebody !== target;
		if (sleeps(somebody)) return isAlone ? ASLEEP : [];
		if (!isPerson && pressed && !isOther) return wondering(lines);
		if (!isPerson) return isOther || (isEarly && !isAlone) ? [] : lines;
		if (isEarly) return EARLY;
		if (isOther) return besides(offered);
		if (isHad) return isDone ? CONTENT : HAD;
		if (pressed) return PRESSED[pressed];
		return (human && kindLines(item)) ?? lines;
	};
}

/** What a thing says that can talk. */
export const talkingThing: Answers = (somebody, offered) => {
	const { target, item, isEarly, isHad, isDone, pressed } = offered;
	if (somebody !== target || isAlive(somebody)) return [];
	if (isHad) return isDone ? CONTENT : HAD;
	if (pressed) return PRESSED[pressed];
	return isEarly ? EARLY : (kindLines(item) ?? ["不要，不要！", "我用不上这个。", "拿走拿走！"]);
};

/** What is read at a thing that can't, where nobody is near who could say it. */
export const silentThing: Answers = (somebody, offered) =>
	offered.isAlone && !isAlive(somebody)
		? (offered.pressed === "idle" ? UNMOVED : besides(offered)).map(
				(text) => `（${text.replace(/。$/, "")}）`,
			)
		: [];
