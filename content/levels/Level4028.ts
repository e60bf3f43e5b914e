import type { Picture } from "../../engine";
import { Level4028 } from "../../game/subLevelCode4/Level4028";
import { combined } from "../kit/combined";
import {
	breathe,
	dance,
	doll,
	drink,
	type Face,
	halfOf,
	keeping,
	laugh,
	portrait,
	posing,
	pulledDown,
	shiver,
	sleep,
	still,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, disc, faint, hang, line, picture, resized, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import {
	board,
	crack,
	cupboard,
	door,
	heap,
	hole,
	shutters,
	sofa,
	television,
	windowFrame,
} from "../kit/things";
import { smallStool } from "../kit/things/smallStool";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, deepFind, group, Thing, thing } from "../scene/thing";

export default level(Level4028, () => {
	const baby = portrait("baby", 84);
	const bundle = swaddled();
	const held = breathe({ thing: bundle });
	const twins = picture("twins", 200, 190, () => hang(swaddled("#ff9db8"), 136, 95) + hang(bundle, 64, 95));
	const tank = (child: boolean) =>
		picture(
			`fish tank ${child}`,
			230,
			170,
			() =>
				box(0, 20, 230, 150, "#5aa9cf", 14) +
				box(10, 30, 210, 130, "#a9e2f5", 8) +
				// A face behind it looks large, and a little wet.
				(child
					? cutTo(
							10,
							30,
							210,
							130,
							hang(portrait("baby", 190), 105, 74) + faint(0.3, box(0, 0, 210, 130, "#7fd0f0")),
						)
					: "") +
				box(10, 136, 210, 24, "#f2d79a", 6) +
				hang(icon("tropical-fish", 56), 46, 66) +
				hang(icon("fish", 50), 186, 112),
		);
	const news = television({ width: 250, height: 190, on: true });
	const reader = portrait("woman-blonde-hair", 120, { hair: "black" });
	const pane = windowFrame({ width: 240, height: 270, style: "open" });
	const visitor = combined(pane, [icon("kangaroo", 190), 0, -14]);
	const pouch = picture("pouch", 66, 44, () => shape("M0 3Q33 16 66 3Q65 42 33 44Q1 42 0 3z", "#e3a055"));
	const gap = hole({ broken: true, lit: true, width: 200, height: 200 });
	/** What is left of the wall. */
	const rubble = heap({ width: 112, height: 40, color: "#c99a6a" });
	const sill = board({ width: 170 });
	const granny = halfOf("granny next door", doll("old-woman", { clothes: "tunic", top: "green" }));
	const web = combined(icon("spider-web", 200), [icon("spider", 60), 62, 58]);
	/** It has got away from its basket. */
	const climber = (
		name: string,
		top: "sky" | "pink" | "mint",
		stance: Parameters<typeof posing>[0],
		face: Face,
	) =>
		person(
			name,
			"baby",
			{ build: "tiny", clothes: "overalls", top, shadow: false },
			{ idle: keeping(posing(stance, { face, carries: true }), { clings: true }) },
		);
	/** They ride on somebody's neck, and hold on to what he has on his head. */
	const riding = () => [
		climber("pa4", "pink", { handL: [92, 84], handR: [92, 84], head: -8 }, "happy").at(186, -62),
		climber("pa1", "sky", { handL: [110, 84], handR: [110, 84], head: 8 }, "laughing")
			.at(-104, 84)
			.inSight(),
		// He hangs over her arm.
		climber("pa2", "mint", { handL: [70, 112], handR: [70, 112], legL: 26, legR: 34, lean: 8 }, "happy").at(
			-214,
			-154,
		),
	];
	const grip = (name: string, who: Thing) => group(name, fingersOver(who));
	/** What a baby has on its head. */
	const bonnet = picture(
		"bonnet",
		150,
		110,
		() =>
			shape("M10 100Q-4 4 75 4T140 100Q120 62 75 62T10 100z", "#8fd0f0") +
			line("M12 98Q28 58 75 58T138 98", "#ffffff", 14) +
			disc(75, 10, 10, "#ffffff"),
	);
	/** A child on somebody's back. */
	const carried = (who: Picture, x: number, y: number) => combined(who, [bundle, x, y, 0.56]);
	const [dog, cat, rocker] = [
		icon("poodle", 160),
		toned(icon("cat", 160), "#8f93a6", 0.6),
		icon("carousel-horse", 170),
	];
	const entrance = { width: 200, height: 370 };

	/** One cradle for all of them: its two ends, and the board before their feet. */
	const end = picture(
		"end of the cradle",
		28,
		180,
		() => box(1, 8, 26, 172, "#c98a4f", 12) + disc(14, 14, 14, "#e8b679"),
	);
	const rail = picture("rail of the cradle", 716, 22, () => box(0, 0, 716, 22, "#e0a566", 8));
	const cradle = () => {
		const babies = tokens("baby", baby, 14);
		const bed = deepFind(babies.children, "tray");
		if (bed instanceof Thing)
			bed.holding(thing("", rail).at(0, -72), ...[-361, 361].map((x) => thing("", end).at(x, -6)));
		return babies;
	};
	/** It turns over whoever can't sleep, and that's all of them. */
	const mobile = picture(
		{ name: "mobile over the cradle", furnishes: true },
		420,
		830,
		() =>
			// Its cord is seen for longer when the view moves up.
			line("M210 0V590", "#a98467", 5) +
			at(
				0,
				400,
				line("M40 218Q210 162 380 218", "#e8a0a8", 12) +
					disc(210, 192, 13, "#ffd766") +
					(["rabbit-face", "crescent-moon", "star", "duck"] as const)
						.map((one, i) => {
							const [x, long] = [
								[46, 70],
								[150, 120],
								[270, 96],
								[374, 60],
							][i] as [number, number];
							const top = 218 - 30 * (1 - ((x - 210) / 170) ** 2);
							// The moon hangs by its upper horn.
							const aside = one === "crescent-moon" ? 20 : 0;
							return (
								line(`M${x} ${top}v${long}`, "#a98467", 4) +
								hang(icon(one, 84), x - aside, top + long + 34 - aside / 3)
							);
						})
						.join(""),
			),
	);

	return {
		row: {
			configId: 4028,
			levelName: "谁来带娃",
			title: "托儿所放假了，14个娃！\n谁闲着，就塞给谁",
			time: 120,
			tipType: "E",
		},
		card: { at: [-30, 20], width: 620 },
		...itemScene(Level4028, {
			place: livingRoom({ width: 1650, only: ["carpet"] }),
			things: (_, riders = riding()) => [
				motto("闲人免进", "red", -188),
				area("ceiling", 0, 610, 1650, 400),
				moving("men", door(entrance), { idle2: still({ shows: door({ ...entrance, open: true }) }) }).at(
					-566,
					-130,
				),
				thing("stand", cupboard({ width: 270, height: 110 })).at(-330, -100),
				improves("tv_nv", combined(news, [reader, 0, 6]), combined(news, [reader, -40, 6], [baby, 56, 16]))
					.at(-330, -48)
					.hidden(),
				thing("tv", television({ width: 250, height: 190 })).at(-330, 47),
				improves("daishu", visitor, combined(visitor, [baby, 2, -22, 0.56], [pouch, 2, -48]))
					.at(-90, 160)
					.hidden(),
				thing("chuang_hu", shutters({ width: 270, height: 300 })).at(-90, 298),
				improves(
					"popo",
					combined(gap, [granny, 0, 7, 0.52], [rubble, 0, -42], [sill, 0, -66]),
					combined(gap, [granny, -10, 7, 0.52], [bundle, 36, -26, 0.46], [rubble, 0, -42], [sill, 0, -66]),
				)
					.at(230, 150)
					.hidden(),
				thing("", mobile).at(180, 930),
				thing("liefeng", crack({ width: 140, height: 170 })).at(230, 240),
				thing("shelf", cupboard({ width: 260, height: 130 })).at(500, -90),
				improves("yu_gang", tank(false), tank(true)).at(500, -28),
				improves("zzw", web, combined(web, [bundle, -16, -6, 0.62])).at(640, 260),
				person("baba", "man-beard", { clothes: "shirt", top: "teal" }, { idle: shiver, idle2: held })
					.at(-566, -180)
					.scaled(0.72)
					.hidden(),
				thing("", resized(smallStool, 0.8)).at(-326, -316),
				person(
					"ge_ge",
					"boy",
					{ build: "small", clothes: "sporty", top: "orange", pose: "sits", holds: icon("video-game", 90) },
					{ idle2: laugh({ thing: bundle }) },
				)
					.at(-326, -350)
					.scaled(0.8),
				thing("", sofa({ width: 440, height: 240, color: "#4fa39a" })).at(212, -186),
				riders[0],
				person(
					"ye_ye",
					"old-man",
					{ clothes: "robe", top: "grey", pose: "sits" },
					{
						idle: sleep,
						idle2: sleep({ thing: bundle }),
						idle3: drink({ thing: icon("baby-bottle", 112), side: "left" }),
					},
					{ baby: { hat: pulledDown(bonnet, 30) } },
				)
					.at(182, -270)
					.scaled(0.84),
				grip("holds4", riders[0]),
				person(
					"nai_nai",
					"old-woman",
					{ build: "fat", clothes: "tunic", top: "purple", pattern: "flowers", pose: "sits" },
					{
						idle: posing(
							{ handL: [10, 46], handR: [10, 54], lean: -7, head: -8 },
							{ looks: "right", face: "puffing" },
						),
						// She has an arm left for another one, and shows it.
						idle2: posing(
							{ handL: [34, 96], handR: [150, 150], lean: 4 },
							{ face: "laughing", thing: bundle, side: "left" },
						),
						idle3: dance({ thing: twins }),
					},
				)
					.at(312, -304)
					.scaled(0.78),
				area("nai_nai_2", 326, -140, 230, 340),
				area("arm", 444, -190, 130, 150),
				riders[1],
				riders[2],
				person(
					"ma_ma",
					"woman-curly-hair",
					{ clothes: "frock", top: "yellow" },
					{
						idle: posing(
							{ handL: [164, 88], handR: [72, 42], lean: -3 },
							{ watches: "right", face: "angry", carries: true },
						),
						idle2: held,
						// Her arm is seen beside the boy who sits before her.
						idle3: posing(
							{ handL: [20, 66], handR: [62, 196], lean: 6 },
							{ face: "shocked", thing: bundle, side: "left" },
						),
					},
				)
					.at(-76, -350)
					.scaled(1.3),
				grip("holds1", riders[1]),
				grip("holds2", riders[2]),
				improves("mu_ma", rocker, carried(rocker, 6, 34)).at(-452, -385),
				improves("dog", dog, carried(dog, 22, 30)).at(-588, -390),
				improves("cat", cat, carried(cat, 16, 28)).at(600, -385),
			],
			tokens: cradle(),
			lifts: true,
			items: {
				baba: {
					hint: "最左边的门往左划开，娃给里面的人",
					says: [["baba", "我在出差！……好吧，出差回来了。"]],
				},
				tv_nv: { hint: "点开电视，娃给女主持人", says: [["tv_nv", "本台消息：这个娃，归我了。"]] },
				dog: { hint: "娃给左边的小狗", says: [["dog", "汪！（终于有人陪我啃拖鞋了。）"]] },
				mu_ma: { hint: "娃给左边的木马，驾！", says: [["mu_ma", "驾？说谁呢？……行，驾！"]] },
				ge_ge: { hint: "娃给打游戏的男孩", says: [["ge_ge", "带娃？行，让他当我的对手！"]] },
				ye_ye: {
					onto: ["ye_ye", "pa4"],
					hint: "娃给沙发上的爷爷，睡着也算",
					says: [["ye_ye", "来，爷爷教你……打呼噜。"]],
				},
				nai_nai: { hint: "娃给沙发上的奶奶，她力气大", says: [["nai_nai", "我抱一个，还能再抱一个！"]] },
				nai_nai_2: {
					onto: ["nai_nai_2", "arm"],
					hint: "再给沙发上的奶奶一个娃",
					says: [["nai_nai", "一手抱俩，我还能跳舞！"]],
				},
				yu_gang: { hint: "娃给右边的鱼缸，看鱼", says: [["yu_gang", "咕噜。（这条鱼怎么老盯着我？）"]] },
				zzw: { hint: "娃给右边墙上的蜘蛛网", says: [["zzw", "我织的网，天生就是摇篮！"]] },
				cat: { hint: "娃给最右边的猫，它嘴硬", says: [["cat", "喵。（一小时，两条鱼。）"]] },
				popo: { hint: "地上的锤子给墙上的裂缝，娃给墙里的人", says: [["popo", "墙一开，我就知道有好事！"]] },
				daishu: { hint: "点开木窗，娃给窗外的袋鼠", says: [["daishu", "我家的刚毕业，床位正好空着！"]] },
				ma_ma: {
					onto: ["ma_ma", "pa1", "pa2"],
					hint: "娃给黄裙子的妈妈，自己也抱一个",
					says: [["ma_ma", "我抱可以，那晚饭谁做？"]],
				},
				men: { by: "left" },
				tv: { by: "tap" },
				chuang_hu: { by: "tap" },
				chuizi: { look: flat(icon("hammer", 94), -20), held: "hammer", at: [-220, -322], onto: "liefeng" },
			},
			voices: {
				baba: "man",
				tv_nv: "woman",
				dog: "animal",
				mu_ma: "animal",
				ge_ge: "boy",
				ye_ye: "oldMan",
				nai_nai: "oldWoman",
				yu_gang: "ghost",
				zzw: "monster",
				cat: "animal",
				popo: "oldWoman",
				daishu: "animal",
				ma_ma: "woman",
			},
			lines: {
				1: ["ma_ma", "14个娃！谁来带？……都别装忙！"],
				10: ["ma_ma", "全安排好了！我去睡一觉……"],
				23: ["ma_ma", "墙里有人答应！听不清，敲重点。"],
				24: ["ma_ma", "挂那么高？找个接得住的！"],
				17: effect("door", "4028_12"),
				18: effect("whoosh", "4028_13"),
				19: effect("boom", "4028_11"),
				21: ["ma_ma", "十三、十四……十五？！"],
				22: ["ye_ye", "这奶不错，下回加点茶叶。"],
			},
		}),
	};
});
