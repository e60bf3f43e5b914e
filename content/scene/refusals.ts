import { type Node, Skeleton } from "../../engine";
import type { Triggers } from "../../game/scripts";
import { kindLines } from "./refusedThings";

/** What somebody says who has no use for a thing, by the name of his picture: the first line that fits him counts. */
const REFUSALS: readonly (readonly [who: RegExp, ...lines: string[]])[] = [
	[/^baby/, "咿呀？", "噗——", "呀！呀！", "（咬了一口）……哇！"],
	[/robot/, "哔——无法识别。", "错误：用途不明。", "本机不收礼物。", "正在理解……理解失败。"],
	[/ghost/, "呜——不——要——", "拿不住……穿过去了。", "活人的东西，我不碰。"],
	[/ogre|goblin|alien|monster|dragon/, "吼？", "本怪不收礼！", "这个？塞牙！", "吼……不合本怪的气质。"],
	[/\b(dog|poodle|wolf|fox)\b/, "汪？", "（闻了闻）……汪！", "呜……汪。", "（叼起来，又放下了）"],
	[/\b(cat|tiger|lion|leopard)\b/, "喵？", "喵。（扭头就走）", "（用爪子推开了）", "（看了你三秒）……喵。"],
	[/\b(monkey|orangutan|gorilla)\b/, "吱？", "吱吱！（扔回来了）", "（挠挠头）……吱。"],
	[/\b(pig|boar)\b/, "哼哼？", "（拱了拱）哼！", "哼，不好吃。"],
	[/\b(cow|ox|buffalo)\b/, "哞？", "哞——（慢慢摇头）", "（嚼着草，没理你）"],
	[/\b(ewe|goat|ram|llama)\b/, "咩？", "咩……不。", "（嚼了一口，吐了）"],
	[/\b(horse|donkey|zebra|unicorn)\b/, "咴？", "（打了个响鼻）", "（用蹄子推回来了）"],
	[/\b(chicken|chick|rooster)\b/, "咯咯？", "（啄了一下）咯！", "咯咯哒！不要！"],
	[/\b(duck|goose|swan)\b/, "嘎？", "嘎嘎！拿走！", "（扭着屁股走开）"],
	[/\b(bird|blackbird|parrot|crow|eagle|owl|dove)\b/, "叽？", "（歪头看了看）叽！", "（扇扇翅膀）不要！"],
	[/\b(mouse|rat|chipmunk|hamster)\b/, "吱？", "（闻了闻，缩回去）", "吱！太大了！"],
	[/\b(bear|panda|koala)\b/, "嗷？", "（坐下了，不想动）", "嗷……没有蜂蜜味。"],
	[/\b(fish|dolphin|whale|shark|octopus)\b/, "咕噜？", "（吐了个泡泡）", "咕噜噜……不要。"],
	[/\b(turtle|snail|sloth)\b/, "不……", "等……我……想……想……", "（想到一半，睡着了）"],
	[/\bfrog\b/, "呱？", "呱！不是虫子。", "（眨眨眼）……呱。"],
	[/^/, "（摇摇头）", "嗯？……不要。", "（假装没看见）"],
];

/** People have something to say about many things; this is for all others. */
const PEOPLE: typeof REFUSALS = [
	[/^(boy|girl|child)/, "不要，不好玩！", "能换成糖吗？", "哼，骗小孩！", "它会咬人吗？", "我才不要呢！"],
	[
		/^(older-person|old-(wo)?man|santa|mrs)/,
		"啊？你说啥？",
		"老啦，用不动喽。",
		"这是啥新鲜玩意儿？",
		"你们年轻人留着吧。",
	],
	[
		/^(man|woman|person|prince|ninja)/,
		"心领了，心领了！",
		"下次一定！",
		"我就看看，不要。",
		"别，我这儿放不下！",
		"你确定是给我的？",
		"谢谢，真不用！",
		"拿远点，我过敏！",
		"你自己留着吧。",
	],
];

const ASLEEP = ["Zzz……", "呼……别闹……", "（翻了个身）"];

/** What people say for a thing beside them, which can't speak. */
const FOR_THINGS = [
	"放那儿？不对吧……",
	"它说不要。",
	"那儿不缺这个。",
	"别乱放呀！",
	"咦，你确定是那儿？",
	"那儿？它又不会用。",
];

/** What they say when the thing is right, but its time hasn't come. */
const EARLY = [
	"先别急，等会儿！",
	"现在还早呢。",
	"等一下，还没轮到它。",
	"好东西，得排队。",
	"还差一步呢！",
];

/** His face has the mark of those who sleep. */
const sleeps = (somebody: Node) =>
	somebody
		.get(Skeleton)
		?.posed()
		.some(({ name, picture }) => name === "mark" && picture.name === "snore");

/** What somebody says when he, or a thing near him, is offered something that nobody there has a use for. */
export function refusalsOf(picture: string, isPerson: boolean): NonNullable<Triggers["refusals"]> {
	const human = PEOPLE.find(([who]) => who.test(picture));
	const [, ...lines] = human ?? REFUSALS.find(([who]) => who.test(picture))!;
	return (somebody, { target, thing, isEarly }) => {
		const isOther = somebody !== target;
		if (sleeps(somebody)) return isOther ? [] : ASLEEP;
		if (!isPerson) return isOther ? [] : lines;
		if (isEarly) return EARLY;
		if (isOther) return FOR_THINGS;
		return (human && kindLines(thing)) ?? lines;
	};
}
