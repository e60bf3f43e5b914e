import type { Picture } from "../../engine";
import {
	AGES,
	asksFor,
	belongsTo,
	Level2006,
	refusesAt,
	refusesJust,
	type Thing,
} from "../../game/subLevelCode2/Level2006";
import {
	breathe,
	cheer,
	dance,
	garment,
	type HeadName,
	type Look,
	posing,
	pulledDown,
	watching,
	wig,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, livingRoom, nursery, park, room, schoolYard, studio, weddingHall } from "../kit/places";
import { at, box, dark, disc, hang, line, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { bed, carpet } from "../kit/things";
import { braids } from "../kit/things/braids";
import { doneBadge } from "../kit/ui";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { animal, person } from "../scene/people";
import { group, thing } from "../scene/thing";

type Worn = Look & { readonly head?: HeadName };
type Age = readonly [
	place: Picture,
	head: HeadName,
	base: Look,
	worn: readonly Worn[],
	says: readonly [wish: string, yes: string],
	/** Whose a thing of that age is, as she says at any other one. */
	whose: string,
];

export default level(Level2006, () => {
	const recital = picture(
		"recital",
		70,
		90,
		() => box(0, 0, 70, 90, "#ffffff", 6) + line("M14 24H56M14 42H56M14 60H40", "#b8a58a", 5),
	);
	/** With a golden edge, a seal and its ribbon. */
	const diploma = picture(
		"diploma",
		110,
		90,
		() =>
			box(0, 0, 110, 80, "#d8323c", 6) +
			box(7, 7, 96, 66, "#fff6dc", 3) +
			line("M12 12H98V68H12z", "#e8b23c", 3) +
			hang(icon("graduation-cap", 40), 55, 34) +
			line("M24 56H62", "#b8a58a", 4) +
			shape("M78 60L72 90L82 82L92 90L88 60z", "#d8323c") +
			disc(82, 58, 11, "#f5b730") +
			disc(82, 58, 6, "#ffe08a"),
	);
	const sash = picture(
		"sash",
		150,
		120,
		() => line("M22 10Q62 56 112 92", "#ffcf4a", 27) + line("M22 10Q62 56 112 92", "#e0202f", 15),
	);
	const silkFlower = picture(
		"silk flower",
		110,
		110,
		() =>
			times(8, (i) => at(55, 55, disc(0, -30, 21, i % 2 ? "#d3222f" : "#f0343f"), 1, i * 45)) +
			times(6, (i) => at(55, 55, disc(0, -14, 14, i % 2 ? "#ff5a5f" : "#e02a36"), 1, i * 60)) +
			disc(55, 55, 9, "#ffcf4a"),
	);
	/** Makes a suit of a plain red dress. */
	const lapels = picture(
		"lapels",
		120,
		150,
		() =>
			shape("M34 6H86L60 84z", "#ffffff") +
			shape("M30 4L14 26L24 36L18 46L60 100V82L40 6z", "#b3222f") +
			shape("M90 4L106 26L96 36L102 46L60 100V82L80 6z", "#b3222f") +
			disc(60, 116, 6, "#ffcf4a") +
			disc(60, 138, 6, "#ffcf4a"),
	);
	const shuttlecock = picture(
		"shuttlecock",
		90,
		110,
		() =>
			[-26, 0, 26].map((turn) => at(45, 96, hang(icon("feather", 84), 22, -42), 1, turn - 26)).join("") +
			oval(45, 98, 26, 10, "#c98a2c") +
			oval(45, 94, 26, 10, "#ffcf4a"),
	);
	/** Under what she gets: legs as those clothes leave them, so that shoes and clothes can come in any order. */
	const bare = { clothes: "frock", top: "white", shoes: "none" } as const;
	/** Around her hair before she has done it. Not white, or she looks old. */
	const towel = {
		hat: pulledDown(
			picture(
				"towel",
				216,
				172,
				() =>
					oval(108, 32, 50, 30, "#e57f9f") +
					shape(
						"M6 168Q-4 62 46 38Q108 14 170 38Q220 62 210 168C196 148 160 133 108 133C56 133 20 148 6 168z",
						"#ff9db8",
					) +
					line("M30 112Q64 58 150 42M66 104Q112 70 188 62", "#e57f9f", 6),
			),
			14,
		),
	};
	/** High on her head, with a ribbon: the other hairdo has two of them, below. */
	const ponytail = picture(
		"ponytail",
		210,
		170,
		() =>
			shape("M104 64Q150 2 190 52Q216 96 186 156Q176 104 150 84Q130 70 110 92z", "#3a2a2a") +
			box(94, 58, 34, 24, "#f0464d", 8),
	);
	/** As they lie in the bar: on her head they are part of it. */
	const plaits = picture(
		"plaits",
		100,
		100,
		() =>
			shape("M12 50Q10 4 50 4Q90 4 88 50Q72 26 50 26Q28 26 12 50z", "#3a2a2a") +
			[14, 86]
				.map(
					(x) =>
						times(4, (i) => oval(x, 46 + i * 11, 10 - i, 8, i % 2 ? "#3a2a2a" : "#5a4242")) +
						box(x - 8, 84, 16, 7, "#f0464d", 3),
				)
				.join(""),
	);
	/** Over her shoulders, down to the waist. */
	const locks = picture("locks", 210, 240, () => {
		const lock =
			shape(
				"M171 0Q187 -2 193 24Q205 84 195 140Q191 190 173 234Q167 220 161 230Q155 216 147 220Q159 180 153 136Q149 60 171 0z",
				"#32242a",
			) + line("M177 40Q189 100 177 154T167 212M167 60Q169 110 163 150", "#5a4343", 4);
		return lock + mirrored(210, lock);
	});
	const earrings = pulledDown(
		picture("earrings", 200, 34, () => disc(12, 12, 10, "#ffc93d") + disc(173, 20, 10, "#ffc93d")),
		130,
	);
	const hairdo = (head: HeadName): Worn => ({ head, hat: undefined });
	const white = { clothes: "tshirt", top: "white", shoes: "none" } as const;
	const LIFE: readonly Age[] = [
		[
			nursery({ only: [], wall: "#fdf3e2" }),
			"baby",
			{
				...bare,
				clothes: "overalls",
				top: "white",
				bottom: "#ffb84d",
				shoes: "yellow",
				build: "tiny",
				pose: "sits",
			},
			[
				{ clothes: "frock", top: "pink", bottom: "pink", pattern: "flowers" },
				{ head: "girl", wears: braids() },
				{ hat: icon("hibiscus", 90) },
				{ holds: icon("lipstick", 80) },
			],
			["三岁也要臭美！妈妈的口红呢？", "三岁！这根棒棒糖怎么不甜？"],
			"留给三岁的我臭美！",
		],
		[
			schoolYard(),
			"child",
			{ ...white, bottom: "blue", build: "small" },
			[
				{ clothes: "overalls", top: "yellow", bottom: "blue" },
				{ hat: ponytail },
				{ shoes: "sky" },
				{ holds: recital },
			],
			["今天我上台朗诵！稿子呢？", "八岁！朗诵只忘了三句，还有两句。"],
			"留给八岁的我上台！",
		],
		[
			classroom({ only: ["board", "window"] }),
			"woman-wearing-turban",
			{ ...bare, ...towel },
			[
				{ clothes: "frock", top: "purple", trim: "gold" },
				{ ...hairdo("woman"), hat: pulledDown(locks, 222) },
				{ shoes: "red" },
				{ holds: diploma },
			],
			["毕业典礼！我要当长发公主！", "毕业啦！寒假作业是不是不用交了？"],
			"留给毕业那天的我！",
		],
		[
			weddingHall(),
			"woman-wearing-turban",
			{ ...bare, ...towel },
			[
				{ clothes: "frock", top: "white", trim: "gold" },
				hairdo("woman-curly-hair"),
				{ shoes: "pink", heels: true },
				{ holds: icon("party-popper", 100) },
			],
			["今天我结婚！头发还没卷呢！", "结婚啦！高跟鞋明天就收起来。"],
			"留给当新娘的我！",
		],
		[
			studio({ only: ["screen", "lights"] }),
			"woman",
			white,
			[
				{ clothes: "tunic", top: "red", wears: lapels },
				{ head: "person", hat: earrings },
				{ shoes: "black" },
				{ holds: icon("microphone", 90) },
			],
			["马上直播了！话筒呢？", "各位观众，下面播报：我饿了。"],
			"留给上电视的我！",
		],
		[
			livingRoom({ only: ["window", "sofa"] }),
			"woman-wearing-turban",
			{ ...white, ...towel },
			[
				{ clothes: "sporty", top: "orange" },
				{ head: "person-curly-hair", hat: earrings },
				{ shoes: "white" },
				{ holds: shuttlecock },
			],
			["当妈了！陪孩子踢毽子，再踢球！", "踢毽子我赢了，孩子哭着写作业。"],
			"留给当了妈的我！",
		],
		[
			park({ without: ["bench", "lamp"], seed: 3 }),
			"old-woman",
			white,
			[
				{ clothes: "shirt", top: "red", pattern: "flowers" },
				{ wears: sash },
				{ shoes: "navy" },
				{ hat: silkFlower },
			],
			["今天我领舞，越红越好！", "八十岁，领舞！谁说我老，先跟上。"],
			"留给八十岁的我领舞！",
		],
	];
	/** Somebody wants to know how tall she has become. */
	const heights = picture("how tall she is", 120, 470, () =>
		[
			box(0, 0, 120, 470, "#fff6de", 12),
			box(0, 0, 26, 470, "#8fcabb", 10),
			times(22, (i) => box(26, 20 + i * 20, i % 5 ? 18 : 38, 5, "#b8a58a", 2)),
			hang(icon("giraffe", 104), 78, 66),
			times(3, (i) => line(`M70 ${452 - i * 34}h34`, "#f0788a", 5)),
		].join(""),
	);
	const blocks = picture("building blocks", 150, 150, () =>
		[
			box(0, 78, 72, 72, "#f2685a", 8) + box(12, 90, 48, 48, "#ff9a8a", 5),
			box(76, 78, 72, 72, "#5fa8d3", 8) + box(88, 90, 48, 48, "#8fc8ea", 5),
			box(40, 4, 72, 72, "#f2c14e", 8) + box(52, 16, 48, 48, "#ffe08a", 5),
		].join(""),
	);
	/** Just high enough for her. */
	const pouffe = picture(
		"pouffe",
		250,
		104,
		() =>
			box(6, 14, 238, 88, "#4f9d93", 40) +
			oval(125, 30, 112, 27, "#7cc7bc") +
			line("M14 58Q125 84 236 58", "#3d8279", 5) +
			disc(125, 30, 7, "#3d8279"),
	);
	/** One more step, and she sits. */
	const toddles = posing(
		{ handL: [124, 150], handR: [124, 176], legL: -6, legR: 6, lean: 4, head: 6 },
		{ face: "toothless" },
	);
	const toys = [
		thing("", heights).at(292, 20),
		thing("", bed({ width: 560, height: 320, blanket: "#9a8fd6" })).at(-160, -30),
		thing("", blocks).at(-296, -150).scaled(0.6),
		thing("", carpet({ width: 470, height: 92, color: "#f6d9e2", round: true })).at(0, -184),
		thing("", pouffe).at(0, -140),
		animal("", "teddy-bear", { size: 230 }, { idle: watching("left", breathe()) })
			.at(250, -232)
			.turned(7),
	];
	/** How she looked at each age, with all that she had: the youngest in front. */
	const album = LIFE.map(([, first, base, things], age) => {
		const { head = first, ...look }: Worn = Object.assign({}, base, ...things, {
			pose: undefined,
		});
		return person(`then ${age + 1}`, head, look, { idle: dance() })
			.at([-238, 0, 238, -280, 280, -235, 235][age], [-490, -510, -490, -200, -200, 50, 50][age])
			.scaled([1.4, 0.98, 0.84, 0.74, 0.74, 0.64, 0.64][age]);
	}).reverse();
	const worn = new Map(
		LIFE.flatMap(([, , , things], age) => things.map((one, i) => [AGES[age][i] as string, one] as const)),
	);
	const shoe = (color: string, heel: number, laces = false) =>
		picture(
			`shoe ${color} ${heel} ${laces}`,
			92,
			92,
			() =>
				(heel
					? box(11, 44, 8, 36, dark(color), 2) +
						shape("M9 20Q34 30 52 54Q82 60 86 80H50Q38 62 22 56Q8 50 9 20z", color)
					: shape("M8 36Q26 42 44 40Q56 56 74 58Q88 62 86 76H8z", color) +
						box(6, 72, 82, 9, laces ? "#7d8fa8" : dark(color), 3)) +
				(laces ? line("M46 50L56 42M54 56L64 49M62 60L72 54", "#5b6b82", 4) : ""),
		);
	/** As it lies in the bar: what she will wear. */
	const inBar: Record<string, Picture> = {
		麻花辫: plaits,
		长发: picture(
			"long hair in the bar",
			100,
			100,
			() => hang(locks, 50, 62, 0.32) + hang(wig("woman"), 50, 14, 0.36),
		),
		马尾辫: ponytail,
		帆布鞋: shoe("#62b7ee", 0, true),
		小皮鞋: shoe("#e0404a", 0),
		高跟鞋: shoe("#ff7fa8", 1),
		黑鞋: shoe("#33303a", 0),
		球鞋: shoe("#f2f5fa", 0, true),
		老年布鞋: shoe("#3f4f7a", 0),
	};
	const lookOf = (name: string): Picture => {
		const { clothes, head, hat, holds, wears } = worn.get(name) ?? {};
		if (clothes)
			return picture(
				`${name} in the bar`,
				110,
				100,
				() => hang(garment(worn.get(name) ?? {}), 55, 62, 0.5) + (wears ? hang(wears, 55, 44, 0.5) : ""),
			);
		if (inBar[name]) return inBar[name];
		if (head) return picture(`${name} in the bar`, 100, 100, () => hang(wig(head), 50, 20, 0.5));
		return hat ?? holds ?? wears ?? icon("scroll", 92);
	};

	/** What she asks for at each age when it is still missing. */
	const WISHES = [
		["我要穿花花的裙子！", "头发要编成两根小辫！", "头上还要开朵花！", "妈妈的口红呢？嘻嘻！"],
		["裤子要有两根带子！", "头发扎成一把，跑得快！", "鞋要布的，好跑！", "稿子！没稿子我念什么？"],
		["今天我要当公主！", "头发放下来，长长的！", "脚上要亮亮的小皮鞋！", "读了十二年，那张纸呢？"],
		["婚纱呢？婚纱呢！", "头发要烫出波浪！", "鞋跟要高，才够得着他！", "还差“砰”的一声！"],
		["上节目，得穿正装！", "头发剪短，才精神！", "穿正装，得配黑鞋！", "没话筒，谁听得见我？"],
		["要跟孩子穿一样的！", "头发烫蓬蓬的，三年不用管！", "追孩子，得穿球鞋！", "接孩子前，先踢两脚！"],
		["衬衫越花越好！", "得披根红绸子，才扭得起来！", "脚要软，穿布的！", "头上空着呢，领舞要戴花！"],
	] as const;

	/** What she says to a thing of another age. */
	const REFUSALS = [
		"不要不要！等我长大再说！",
		"穿这个上台？全班要笑我！",
		"这个可毕不了业！",
		"新娘子不用这个！",
		"这个上电视？观众要换台！",
		"带孩子哪用得上这个！",
		"这个不配我的舞步！",
	] as const;

	/** What comes close to what she needs: she says why it isn't that. */
	const CLOSE: readonly Partial<Record<Thing, string>>[] = [
		{
			公主裙: "裙子太长啦，会踩到！",
			背带裤: "不要裤子！要裙子！",
			花衬衫: "这是奶奶穿的！",
			马尾辫: "我头发少，扎不成一大把！",
			小皮鞋: "我有小黄鞋啦！",
			帆布鞋: "我有小黄鞋啦！",
			大红花: "这朵花比我的脸还大！",
			毽子: "我还不会踢！",
			礼花: "砰的一声，我怕！",
		},
		{
			花裙子: "三岁穿的，早穿不下了！",
			公主裙: "老师说了，今天不演公主！",
			麻花辫: "两根小辫？我都八岁了！",
			小皮鞋: "小皮鞋咯噔响，台下光听鞋了！",
			球鞋: "这么大一双，是妈妈的吧？",
			话筒: "我嗓门大，不用话筒！",
			毕业证书: "我才二年级，还毕不了业！",
			大红花: "得了第一名，才戴大红花！",
			红绸带: "这可不是红领巾！",
			毽子: "上台呢，不能踢毽子！",
			化妆品: "涂了嘴，就不敢张嘴念了！",
		},
		{
			花裙子: "小时候的裙子，穿不下啦！",
			礼服裙: "这是婚纱吧？我才毕业！",
			麻花辫: "今天不编，要放下来！",
			马尾辫: "今天不扎，要放下来！",
			卷发: "烫头？老师还在呢！",
			高跟鞋: "高跟鞋？我还不会走呢！",
			帆布鞋: "公主可不穿帆布鞋！",
			黑鞋: "黑的太老气，我要红的！",
			朗诵稿: "稿子小学就念完了！",
			礼花: "学校里不让放礼花！",
			大红花: "今天领的是证，不是花！",
		},
		{
			公主裙: "公主当过了，今天当新娘！",
			长发: "不要直的，要卷的！",
			大妈烫: "大妈烫？我还没当妈呢！",
			小皮鞋: "鞋跟太矮，够不着新郎！",
			化妆品: "再化，新郎就认不出我了！",
			头花: "戴小花？我又不是三岁！",
			大红花: "这么大一朵，都看不见我了！",
			红绸带: "我结婚，又不是剪彩！",
			话筒: "别给我，我会唱一晚上！",
		},
		{
			公主裙: "播新闻的，没有公主！",
			礼服裙: "播新闻的，没有新娘！",
			长发: "太长了，会挡住话筒！",
			卷发: "头发一大，镜头装不下！",
			大妈烫: "大妈烫？我还没当妈呢！",
			高跟鞋: "要站两个小时，鞋跟别太高！",
			小皮鞋: "穿正装，哪能配红鞋！",
			朗诵稿: "稿子早就背熟了！",
			化妆品: "妆化好了，嘴都不敢动！",
		},
		{
			背带裤: "这是我八岁穿的！",
			花衬衫: "花衬衫？过四十年再穿！",
			短发: "短发月月要剪，没空！",
			卷发: "大波浪？孩子一抓就散！",
			长发: "长头发？孩子拽着不放！",
			马尾辫: "扎起来？孩子拽着不放！",
			帆布鞋: "这是我八岁穿的，早挤脚了！",
			小皮鞋: "穿皮鞋踢球？鞋先飞了！",
			黑鞋: "穿皮鞋踢球？鞋先飞了！",
			老年布鞋: "布鞋？我还没退休呢！",
			化妆品: "化给谁看？孩子只看毽子！",
		},
		{
			花裙子: "三岁穿的，腰塞不进去了！",
			公主裙: "公主？公主早退休了！",
			大妈烫: "当妈那会儿，早烫过了！",
			头花: "这朵太小，领舞要戴大的！",
			球鞋: "球鞋太硬，我要软的！",
			帆布鞋: "这双太小，我要软的！",
			高跟鞋: "穿这个跳？先叫救护车！",
			话筒: "我用脚领舞，不用嘴！",
			毽子: "踢毽子？腰不答应！",
		},
	];

	return {
		row: {
			configId: 2006,
			levelName: "女孩一生",
			title: "从小到老，她该穿戴什么？\n把东西拖给她，滑动换年纪",
			time: 240,
			tipType: "E",
			lists: ["变身改造"],
		},
		...barScene(Level2006, {
			place: room(),
			things: [
				group(
					"places",
					LIFE.map(([place], i) =>
						i ? thing(`place${i + 1}`, place).hidden() : thing("place1", place).holding(toys),
					),
				),
				group("album", album).hidden(),
			],
			pages: LIFE.map(([, head, base], age) => [
				person(
					`${age + 1}`,
					head,
					base,
					{ idle: age ? breathe() : toddles, idle2: cheer() },
					Object.fromEntries(AGES[age].map((name) => [name, worn.get(name) ?? {}])),
				)
					.at(0, -192)
					.scaled(age ? (base.build ? 1.5 : 1.25) : 2.6),
			]),
			// Where no age has her words.
			beside: [thing("finish", doneBadge(180)).at(265, -100).hidden()],
			items: Object.fromEntries(AGES.flat().map((name) => [name, { look: lookOf(name) }])),
			voices: { 1: "baby", 2: "girl", 3: "girl", 4: "woman", 5: "woman", 6: "woman", 7: "oldWoman" },
			lines: Object.fromEntries(
				LIFE.flatMap(([, , , , [wish, yes]], page) => [
					[page + 1, [`${page + 1}`, wish]],
					[LIFE.length + page + 1, [`${page + 1}`, yes]],
					[refusesAt(page), [`${page + 1}`, REFUSALS[page]]],
					...(Object.entries(CLOSE[page]) as [Thing, string][]).map(
						([thing, text]) => [refusesJust(page, thing), [`${page + 1}`, text]] as const,
					),
					...WISHES[page].map((text, place) => [asksFor(page, place), [`${page + 1}`, text]] as const),
					...LIFE.map(([, , , , , whose], age) => [belongsTo(page, age), [`${page + 1}`, whose]]),
				]),
			),
		}),
		hints: [
			"第一页三岁，给她花裙子、麻花辫、头花、化妆品",
			"第二页上小学，给她背带裤、马尾辫、帆布鞋、朗诵稿",
			"第三页毕业，给她公主裙、长发、小皮鞋、毕业证书",
			"第四页结婚，给她礼服裙、卷发、高跟鞋、礼花",
			"第五页上电视，给她西装裙、短发、黑鞋、话筒",
			"第六页当妈，给她亲子衣服、大妈烫、球鞋、毽子",
			"第七页领舞，给她花衬衫、红绸带、老年布鞋、大红花",
		],
	};
});
